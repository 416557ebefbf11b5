using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtDominoCupboard()
    {
        var emptied = shed.Group("open cupboard").Hidden();
        emptied.Part(ShedRoom.CupboardOpen);
        var handleInside = emptied.Part(ShedRoom.HandleInTheCupboard);
        var cupboard = ZoomShot(21, shed.Area("domino cupboard", 950, 352, 250, 430), DominoCupboard.Ground);
        cupboard.Opened.Calls(script.SeeCupboard);
        var open = StepsIn(14, cupboard);
        var shelves = cupboard.Area("shelves", 160, 120, 940, 700).Says("Pell_L6_Shelves").Hidden();
        var handle = cupboard.Collectable(JackHandle, DominoCupboard.Handle).Hidden().Hides(handleInside);
        var door = cupboard.Part(DominoCupboard.Door);
        var square = cupboard.Area("domino frame", 270, 110, 820, 700);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(handle).Vanish(door)).Shows(emptied, shelves);
        dominoes = Puzzle(2, square, CupboardDominoes.Ground, new CupboardDominoes())
            .Tips("Pell_L6_Hint_Dominoes", "Pell_L6_Hint_Dominoes_2", TipPages.Dominoes, TipPages.FirstDominoes)
            .AgainstTheClock(seconds: 180, script.AskedForChallenge);
        dominoes.Manager.OnPuzzleChallengeAccepted.Calls(script.TryDominoesInTime);
        dominoes.Solved.Calls(script.BG3Puzzle2HasCompleted);
        script.challange = dominoes.Limits;
        script.Puzzle2hasCompleted.Hides(square);
    }
}

/// <summary>She plays dominoes against her own cupboard.</summary>
internal sealed class DominoCupboard() : CloseUp(DesertLight.Shed)
{
    private static readonly DominoCupboard View = new();
    public static Painting Ground { get; } = View.Background("domino-cupboard-close-up");
    public static Painting Handle { get; } = View.Part("cupboard-handle");
    public static Painting Door { get; } = View.Part("cupboard-door");

    protected override void Arrange(Scenery s)
    {
        var wood = Material.Mahogany.Of(new(142, 88, 62));
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, wood, 120);
            foreach (var y in new[] { 300f, 560, 810 })
                p.Form(Paths.Rect(160, y, 940, 26), Material.Oak.Lit(0.1f), 5);
            foreach (var (thing, x, y, size) in new[] { (Finds.Toolbox, 300f, 302f, 160f), (Finds.Tin, 520, 302, 120),
                (Finds.Hammer, 880, 302, 150), (Finds.Thread, 980, 562, 90), (Finds.NutAndBolt, 260, 562, 100), (Finds.Clamp, 330, 812, 170),
                (Finds.LightBulb, 960, 812, 130) })
                p.Put(thing, x, y, size);
            UnderTheBench.Gleams(p, 6);
        });
        s.Apart("cupboard-handle", p => p.Put(new Prop(DesertThings.JackHandle), 620, 560, 170, Footing.Standing));
        s.Apart("cupboard-door", p =>
        {
            var door = Paths.Rect(110, -6, 1040, 872);
            p.Shadow(door, 16, 0.7f);
            p.Form(door, wood, 10);
            p.Panel(door.Shrink(50), wood.Lit(0.1f), 12);
            ShedRoom.Frame(p, 560, 400, 270);
            p.Knob(1080, 470, 30);
            p.Vessel(new SKRect(850, 640, 1070, 790), 0.3f, DesertThings.Enamel(new(90, 146, 170)), new(44, 60, 84));
            foreach (var (x, turn) in new[] { (900f, -24f), (950, 12), (1010, 40) })
                using (p.At(x, 660, turn))
                {
                    p.Form(Paths.Rect(-24, -52, 48, 96), Material.Parchment.Lit(0.2f), 7);
                    p.Ball(0, -28, 7, new(Tone.Shade, Grain.None));
                    p.Ball(0, 18, 7, new(Tone.Shade, Grain.None));
                }
        });
    }
}
