/*
 * Plays the phonograph puzzle in two ordered steps. Dropping the cylinder makes the crow appear
 * and opens the horn as a target; dropping the clean tube there shrinks the crow away and leaves a
 * collectable in its place. Phonograph models every stage as a separate part, and the clips only
 * show, scale and hide those parts.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>The crow of this morning is caught in the evening.</summary>
    private void AtPhonograph()
    {
        var phonograph = ZoomShot(22, test.Area("phonograph", 404, 600, 180, 264), Phonograph.Ground);
        phonograph.Rest("clock beside it").Says("Pell_L13_TwoWaysToWake");
        var play = StepsIn(25, phonograph, inOrder: true);
        var (turns, crows) = (phonograph.Part(Phonograph.Cylinder).Hidden(), phonograph.Part(Phonograph.Crow).Hidden());
        var tube = phonograph.Part(Phonograph.Tube).Hidden();
        // The cylinder belongs to the zoom shot, but the room gets it too, so both views follow
        // the same part.
        test.FromAfar(331, 614, width: 368, turns);
        var caught = phonograph.Collectable(CrowTube, Phonograph.Caught).Hidden();
        var horn = phonograph.Spot("horn", Phonograph.Horn).Hidden();
        // The crow swells to 1.12 and back twice and ends at scale 1 at 2.4 seconds, so the next
        // step shrinks it from its full size. The horn is shown only by this step.
        play.Drop(Cylinder, Phonograph.AxleAndHorn).Says(Line(16)).Sounds(HouseSounds.GearTurns)
            .Plays(3.2f, clip => clip.Appear(turns, until: 0.3f).At(0.8f, Sound(LabSounds.CockCrow).Play).Appear(crows, 0.9f, 1.2f)
                .Scale(crows, 1.12f, 1.2f, 1.5f).Scale(crows, 1, 1.5f, 1.8f).Scale(crows, 1.12f, 1.8f, 2.1f).Scale(crows, 1, 2.1f, 2.4f)).Shows(horn);
        // The crow is gone at 1.6 seconds. The caught one is shown at 1.8, while the tube is still
        // fading until 1.9, so the place is not empty between them.
        play.Drop(CleanTube, horn).Says(Line(17)).SaysFirst("Pell_L13_NothingToCatch").Sounds(LabSounds.CockCrow)
            .Plays(2.4f, clip => clip.Appear(tube, until: 0.3f).Scale(crows, 0.2f, 0.8f, 1.6f).Vanish(crows, 1.3f, 1.6f).Vanish(tube, 1.7f, 1.9f).Show(caught, 1.8f));
    }
}

/// <summary>A horn like a flower. Whatever comes out of it is picked.</summary>
internal sealed class Phonograph() : SmallSet(LabLight.TestRoom, centimetre: 10.6f, above: 12, far: 190)
{
    private const float Top = 34, X = -8;

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings that are
    /// made from it.
    /// </summary>
    private static readonly Phonograph View = new();
    public static Painting Ground { get; } = View.Background("phonograph");
    public static Painting Cylinder { get; } = View.Part("cylinder-on-the-axle");
    public static Painting Crow { get; } = View.Part("crow-from-the-horn");
    public static Painting Tube { get; } = View.Part("tube-in-the-horn");
    public static Painting Caught { get; } = View.Part("caught-cockcrow");

    /// <summary>
    /// Create takes left, top, width and height. Both start at 260, 30 and are 580 wide, but Horn
    /// ends at y 470 and the larger one at 800.
    /// </summary>
    public static readonly SkiaSharp.SKRectI AxleAndHorn = SkiaSharp.SKRectI.Create(260, 30, 580, 770), Horn = SkiaSharp.SKRectI.Create(260, 30, 580, 440);

    protected override void Behind(Painter p) => TestRoom.Behind(p, 1110, 500, 5);

    protected override void Build(Set set)
    {
        set.Boards(LabLight.Teal.Lit(0.1f), 0, Top, 0, 124, 56, 3, 5);
        set.Put(TestFurniture.Phonograph, X, Top, -4);
        set.Put(Finds.AlarmClock, 40, Top, -6, turn: -16);
        // It shares X, Top and -4 with the phonograph itself, so the axle lines up; move one and
        // the other must follow.
        set.Apart("cylinder-on-the-axle", new(c =>
        {
            using var axle = c.At(6.5f, -20, 8, roll: -90);
            c.Put(LabThings.Cylinder);
        }), X, Top, -4);
        set.Apart("crow-from-the-horn", new(c =>
        {
            c.Cockerel(default, 6);
            c.Rings(new(255, 206, 92), new(0, -7, 0), 4.4f);
        }), X, Top - 50, 24);
        set.Apart("tube-in-the-horn", LabGlass.OpenTube, X + 13, Top - 34, 24, roll: -36, scale: 1.3f);
        set.Apart("caught-cockcrow", LabGlass.CrowTube, 24, Top, 16, scale: 1.2f);
    }
}
