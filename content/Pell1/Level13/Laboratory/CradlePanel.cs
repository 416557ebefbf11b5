/*
 * Lets the player put five glasses into a cradle, wake them in the right order and take the mixed
 * base. InCradle wires it: a dropped glass is shown awake, then asleep, and the script is told;
 * once the script reports that all sleep, the WakingBoard appears on top, and a last clip fades
 * it, runs the colours together and shows the base. CradlePanel paints the background and the
 * parts, which scene and board share. Glasses, drops, places and pictures are lists read by one
 * index, in the order ear, eye, nose, tongue, hand, so they must change together.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_13;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>
    /// Null until InCradle has run, so nothing may read it earlier.
    /// </summary>
    private Solving waking = null!;

    private void InCradle()
    {
        var cradle = Container(6, Cradle, CradlePanel.Ground);
        var (fill, run) = (StepsIn(23, cradle), StepsOn(27, cradle.Group("five colours run together")));
        // Made ahead of the steps because the last clip needs it; it stays hidden until 3.4
        // seconds into that clip.
        var mixed = Empties(Cradle, cradle.Collectable(MixedBase, CradlePanel.MixedBase).Hidden()).Shows(placeCard);
        mixed.Taken.Calls(script.BaseIsTaken).Says(Line(56));
        Action[] drops = [script.SolutionDrop_1, script.SolutionDrop_2, script.SolutionDrop_3, script.SolutionDrop_4, script.SolutionDrop_5];
        int[] glasses = [EarGlass, EyeGlass, NoseGlass, TongueGlass, HandGlass];
        Thing[] awake = [.. CradlePanel.Awake.Select(glass => cradle.Part(glass).Hidden())], asleep = [.. CradlePanel.Asleep.Select(glass => cradle.Part(glass).Hidden())],
            colours = [.. CradlePanel.Colours.Select(colour => cradle.Part(colour).Hidden())];
        // It's warm in there, and it rocks: whoever is put in nods off.
        foreach (var (i, glass) in glasses.Index())
            fill.Drop(glass, CradlePanel.Places[i]).Says(Line(29)).Sounds(HouseSounds.GlassClink)
                .Plays(1.5f, clip => clip.Appear(awake[i], until: 0.2f).Appear(asleep[i], 0.9f, 1.3f).Vanish(awake[i], 1.2f, 1.4f)).Started.Calls(drops[i]);

        // The board puts the same paintings over those of the panel, so it is kept hidden until
        // AllAsleep shows it.
        waking = Lock(3, cradle, new WakingBoard(), script.SolutionMixingSolving, tips: 4);
        waking.Says(waking.Rules<OrderBoard>().Refused, Line(81));
        waking.Refuses(Line(57), Notebook);
        ((Thing)waking).Hidden();
        script.AllAsleep.Shows(waking);
        run.Automatic().Sounds(HouseSounds.WaterDrop).Plays(4.6f, clip =>
        {
            // The panel's own awake glasses are fully there at 0.1, just when the board starts to
            // fade, so no gap is seen between the two.
            clip.Vanish(waking, 0.1f, 0.3f);
            for (var i = 0; i < colours.Length; i++)
            {
                // Each colour starts half a second after the one before and drifts to the middle
                // glass. For glass 0 the middles are 630 and 258, so far is 372; for glass 4 it is
                // -372, and for glass 2 it is 0.
                var (at, far) = (0.4f + i * 0.5f, CradlePanel.Places[2].MidX - CradlePanel.Places[i].MidX);
                clip.Hide(asleep[i]).Appear(awake[i], 0, 0.1f).Vanish(awake[i], at, at + 0.5f).Appear(colours[i], at, at + 0.2f).Shift(colours[i], far, -250, at + 0.2f, at + 1.1f, Ease.InOutSine).Vanish(colours[i], at + 1, at + 1.3f);
            }
            // The last colour starts at 2.4 and is gone at 3.7, so the base comes up while that
            // one still fades.
            clip.Show(mixed, 3.4f);
        });
    }
}

/// <summary>The cradle, and all that happens in it.</summary>
internal sealed class CradlePanel() : SmallSet(Mood.Lamplight, centimetre: 19.6f, above: 8, far: 200)
{
    /// <summary>
    /// Cradle, glasses, colours and base all take their height from this, so they move together.
    /// Places doesn't follow: it is plain pixels.
    /// </summary>
    private const float Foot = 17;

    /// <summary>
    /// Must stay above the paintings: static initializers run from top to bottom, and this would
    /// still be null when they ask it for their parts.
    /// </summary>
    private static readonly CradlePanel View = new();
    public static Painting Ground { get; } = View.Background("cradle-panel");
    public static IReadOnlyList<Painting> Asleep { get; } = [.. LabThings.Sockets.Select(sense => View.Part(Name(sense, "asleep")))];
    public static IReadOnlyList<Painting> Awake { get; } = [.. LabThings.Sockets.Select(sense => View.Part(Name(sense, "awake")))];

    /// <summary>What runs out of each glass.</summary>
    public static IReadOnlyList<Painting> Colours { get; } = [.. LabThings.Sockets.Select(sense => View.Part(Name(sense, "runs")))];
    public static Painting MixedBase { get; } = View.Part("mixed-base");

    /// <summary>Where a glass belongs, with the sign below it.</summary>
    public static IReadOnlyList<SkiaSharp.SKRectI> Places { get; } =
        [.. Enumerable.Range(0, 5).Select(i => SkiaSharp.SKRectI.Create(540 + (i - 2) * 186, 190 - (i - 2) * (i - 2) * 22, 180, 440))];

    /// <summary>
    /// Part and Apart have to be given the same string, so both go through here: Sense.Ear and
    /// "asleep" give "ear-asleep".
    /// </summary>
    private static string Name(Sense sense, string state) => $"{sense}-{state}".ToLowerInvariant();

    protected override void Build(Set set)
    {
        set.Wall(LabLight.Teal.Lit(0.16f) with { Carved = 1 }, 0, Foot + 10, -44, 200, 120, boards: 15);            // a wall of the cellar, wherever she stands
        set.Shape(c => c.Block(new(new(238, 190, 182), Grain.Stone, 1, 0.4f), new(0, Foot + 2, 0), new(120, 4, 46), 0.8f));
        set.Put(LabThings.Cradle, 0, Foot, 0);
        foreach (var (i, sense) in LabThings.Sockets.Index())
        {
            var at = LabThings.Socket(i);
            // Both states stand in one spot at one scale, so that one can fade into the other
            // without a jump.
            foreach (var isAwake in new[] { false, true })
                set.Apart(Name(sense, isAwake ? "awake" : "asleep"), LabGlass.Glass(sense, isAwake), at.X, Foot + at.Y, 0, scale: 0.94f);
            set.Apart(Name(sense, "runs"), new(c => c.Ball(new Material(sense.Colour(), Grain.None, 1, 0, 0.8f) { Glow = 0.6f }, default, 2.2f)), at.X, Foot + at.Y - 5, 8);
        }
        set.Apart("mixed-base", LabThings.MixedBase, 0, Foot - 0.6f, 12);
    }
}

/// <summary>Five glasses, asleep. They are woken in the order in which Inspector wakes up.</summary>
public sealed class WakingBoard : SolvingDesign
{
    /// <summary>Of ear, eye, nose, tongue and hand.</summary>
    private static readonly int[] Order = [2, 0, 4, 3, 1];

    protected override void Arrange()
    {
        // The board gets a copy of Order, so it can't change the shared array.
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order, board.TellsLate, board.WrongSeconds) = (LevelManager_13.WakingBoardSolved, [.. Order], true, 1.5f);
        // Order lists the glasses by index in the sequence of waking: nose, ear, hand, tongue,
        // eye. IndexOf turns that round and gives each glass the note of its turn: the ear is
        // glass 0, stands at position 1 and gets note 1. The snores come after the five notes, as
        // the sixth sound.
        board.AudioManager = Audio([.. Order.Select((_, glass) => Chimes.Notes[Array.IndexOf(Order, glass)]), LabSounds.Snores]);
        for (var glass = 0; glass < Order.Length; glass++)
        {
            var asleep = Put(CradlePanel.Asleep[glass]);
            // Only the sleeping picture is set to take hits here; the waking one is put over it at
            // opacity 0 and handed to the key.
            asleep.TakesHits = true;
            var awake = Put(CradlePanel.Awake[glass]);
            awake.Opacity = 0;
            asleep.Object.Add<OrderKey>().Right = awake;
        }
    }
}
