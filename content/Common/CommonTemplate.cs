using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Common;

/// <summary>
/// What several levels, boards or toys show and play. It comes with the game, and their bundles leave it out: whatever turns out
/// the same as something here. So a thing can be listed or struck off at any time, and no level needs to know.
/// </summary>
public sealed class CommonTemplate : SceneDesign
{
    public override string Name => BundleFolder.Common;

    protected override void Build()
    {
        Root("common");
        foreach (var sound in new[] { typeof(HouseSounds), typeof(InterfaceSounds), typeof(AirSounds) }.SelectMany(Kit.Sound.Sounds.In).Concat(Chimes.Notes))
            Use(sound);
        foreach (var piece in new[] { Music.CutScene, Music.WarmHouse, ToyTune.On(Instrument.Clarinet), ToyTune.On(Instrument.Marimba), ToyTune.On(Instrument.Glockenspiel, shift: 12) })
            Use(piece);
        foreach (var notes in new[] { FourNotes.Clock, FourNotes.Telephone, FourNotes.Whistled })
            Use(notes);
        foreach (var painting in new[]
        {
            Rainfall.Sheet, LevelScene.WayArrow, HintPictures.Marker, HintPictures.Miss,
            BoardDesign.HaloPainting, Hearts.Red, WirePaintings.Lightning, WirePaintings.Picked,
        })
            Use(painting);
        Locks();
        People();
    }

    private void Locks()
    {
        foreach (var painting in KeypadPaintings.Digits)
            Use(painting);
        foreach (var painting in new[]
        {
            KeypadPaintings.Shade, KeypadPaintings.LockButton, KeypadPaintings.Padlock(isOpen: true), KeypadPaintings.Padlock(isOpen: false),
            Knobs.Arrow("keypad-up", Keypad.ArrowSize), Knobs.Arrow("keypad-down", Keypad.ArrowSize, 180),
        })
            Use(painting);
    }

    private void People()
    {
        foreach (var feeling in Enum.GetValues<Feeling>())
            Use(Cameo.Of($"velmira-{feeling}".ToLowerInvariant(), Cast.Velmira, feeling));
        foreach (var (name, person, feelings) in new (string, Silhouette, Feeling[])[]
        {
            ("mum", Cast.Mum, [Feeling.Calm, Feeling.Glad]),
            ("oriska", Cast.Oriska, [Feeling.Calm, Feeling.Glad, Feeling.Stern, Feeling.Worried]),
            ("aldous", Cast.Aldous, [Feeling.Calm, Feeling.Glad, Feeling.Surprised]),
            ("maltrave", Cast.Maltrave, [Feeling.Calm]),
            ("dorric", Cast.Dorric, [Feeling.Calm, Feeling.Worried]),
            ("quorl", Cast.Quorl, [Feeling.Calm, Feeling.Glad]),
            ("tavrin", Cast.Tavrin, [Feeling.Calm, Feeling.Glad, Feeling.Surprised]),
            ("driver", Cast.Driver, [Feeling.Calm, Feeling.Glad]),
        })
            foreach (var feeling in feelings)
                Use(Cameo.Of($"{name}-{feeling}".ToLowerInvariant(), person, feeling));
        Use(Cameo.Of("mum", Cast.Mum));
        foreach (var note in new[] { Cast.Velmira, Cast.Mum, Cast.Oriska, Cast.Maltrave }.SelectMany(person => Voices.Of(person, "").Notes))
            Use(note);
    }
}
