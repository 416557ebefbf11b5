/*
 * Sets up the close view of the desk and the way to the dormice, and models the corner that is
 * seen there. Lifting the cosy uncovers the sleep recorder, which can be collected; in its own
 * panel the strap opens the lid and gives access to the dormice puzzle. A last step without a
 * click takes the beds away and tells the script. The scene's control and script must exist before
 * the method runs, and DeskCorner supplies its pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void SleepRecorderOnDesk()
    {
        var warm = control.Part(ControlRoom.RecorderUnderItsCosy);
        var desk = ZoomShot(13, control.Area("desk corner", ControlRoom.Lens.On(580, 640, 170, 136)), DeskCorner.Ground);
        // Placed by hand over the written sheets, which are part of the background. If the sheets
        // move in Build, this has to follow; the pencil and the cup bring their own areas.
        desk.Area("report", 46, 650, 340, 190).Says("Pell_L7_Report");
        desk.Area(DeskCorner.Pencil).Says("Pell_L7_Pencil");
        desk.Area(DeskCorner.Cup).Says("Pell_L7_Cup");
        var lift = StepsIn(12, desk);
        // Also hides the cosy in the far view, so the room agrees with the desk.
        var recorder = desk.Collectable(SleepRecorder, DeskCorner.DeskRecorder).Hidden().Hides(warm);
        var cosy = desk.Part(DeskCorner.DeskCosy);
        // The recorder appears in the first 0.2 while the cosy still covers it, so it seems to
        // have been there all along.
        lift.Click(cosy).Sounds(HouseSounds.Cloth)
            .Plays(0.8f, clip => clip.Appear(recorder, until: 0.2f)
                .Shift(cosy, 60, 330, 0, 0.7f, Ease.InQuad).Vanish(cosy, 0.4f));

        var lid = InnerPanel(4, SleepRecorder, ThingPanel.Ground);
        var open = StepsIn(13, lid);
        var inside = lid.Part(ThingPanel.RecorderOpen).Hidden();
        var beds = lid.Part(ThingPanel.RecorderBeds).Hidden();
        // Kept in the scene, not in a local, and hidden until the strap is off, so the puzzle
        // cannot be entered through a closed lid.
        dormice = lid.Area("dormice", 230, 120, 800, 600).Hidden();
        var strap = lid.Part(ThingPanel.RecorderStrap).Touchable();
        open.Click(strap).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(strap).Appear(beds))
            .Shows(inside, beds, dormice);
        open.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Vanish(beds, 0.3f))
            .Hides(dormice).Started.Calls(script.Solving3ClueViewed);
        // Shares its ground with the panel, so the backdrop stays the same when the board opens.
        var bedtime = Puzzle(1, dormice, ThingPanel.Ground, new DormiceBoard())
            .Tips("Pell_L7_Hint_Marbles", "Pell_L7_Hint_Marbles_2").AgainstTheClock(seconds: 180, script.AskedForChallenge);
        bedtime.Says(bedtime.Manager.OnPuzzleOpened, "Pell_L7_Hint_Marbles")
            .Solved.Calls(script.PuzzleCompletedBG2);
        script.Challenge = bedtime.Limits;
    }
}

/// <summary>A corner of the desk. Something is kept warm.</summary>
internal sealed class DeskCorner() : SmallSet(ClinicLight.Control, centimetre: 16, above: 22, far: 120)
{
    private static readonly DeskCorner View = new();
    public static Painting Ground { get; } = View.Background("desk-corner");
    public static Painting Pencil { get; } = View.Detail("desk-pencil");
    public static Painting Cup { get; } = View.Detail("desk-cup");
    public static Painting DeskRecorder { get; } = View.Part("desk-recorder");
    public static Painting DeskCosy { get; } = View.Part("desk-cosy");

    /// <summary>
    /// The room's own painting, enlarged and blurred, serves as the distance.
    /// </summary>
    protected override void Behind(Painter p) => p.Blurred(ControlRoom.Ground, -974, -466, 1.79f);

    protected override void Build(Set set)
    {
        set.Boards(Material.Walnut.Lit(0.06f), 0, 14, 0, 120, 64, 4, 5);
        set.Put(ControlDesk.NightLamp, -31, 14, -18, turn: 24);
        set.Put(Finds.Books, 28, 14, -20, turn: -10);
        set.Shape(c =>          // the night, written down: nobody, nobody, nobody
        {
            // Its height of 13.6 is just above the desk top at 14. The second sheet lies a little
            // higher and aside, and the writing on top of that.
            using var sheet = c.At(-25, 13.6f, 14, turn: 16);
            c.Block(Material.Parchment.Of(new(206, 208, 190)), default, new(17, 0.5f, 23), 0.2f);
            c.Block(Material.Parchment.Of(new(216, 216, 198)), new(0.6f, -0.5f, 0.5f), new(17, 0.4f, 23), 0.2f);
            for (var i = 0; i < 7; i++)
                c.Rod(Makings.Dark, 0.2f, 0.2f, 0, new(-6, -0.8f, i * 2.7f - 8), new(2 + i % 3 * 2, -0.8f, i * 2.7f - 8));
        });
        // Named things are fetched with Detail, those set apart with Part, under the same names.
        set.Named("desk-pencil", Set.Lying(Finds.Pencil, 30), -24, 12.6f, 15, scale: 0.6f);
        set.Named("desk-cup", Finds.Mug, 29, 14, 8, turn: -20, scale: 0.8f);
        set.Apart("desk-recorder", ClinicItems.SleepRecorder.Sculpture!, 0, 14, -3, turn: -8, scale: 1.25f);
        // Stands 1 nearer than the recorder and at the same x, so it covers it.
        set.Apart("desk-cosy", ControlRoom.Cosy, 0, 14, -2);
    }

}
