using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtSuitcase()
    {
        var emptied = tunnel.Part(TunnelRoom.SuitcaseOpen).Hidden();
        var view = ZoomShot(2, tunnel.Area("suitcase", 560, 796, 204, 100), Suitcase.Ground);
        var open = StepsIn(2, view);
        view.Area("label", 810, 130, 220, 110).Says("Pell_L8_CaseLabel");
        var key = view.Collectable(MotorKey, Suitcase.CaseKey).Hidden();
        var hammer = view.Collectable(Hammer, Suitcase.CaseHammer).Hidden();
        var shut = view.Framed("lid");
        var lid = shut.Part(Suitcase.CaseLid);
        tiles = shut.Area("tiles", SKRectI.Create(390, 130, 480, 570));
        open.Automatic().Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.8f, clip => clip.Show(key).Show(hammer)
                .Shift(lid, 0, 880, 0.1f, ease: Ease.InQuad))
            .Hides(lid).Shows(emptied);
        suitcase = Puzzle(1, tiles, Suitcase.Ground, new GearBoard())
            .Tips("Pell_L8_Hint_Case", "Pell_L8_Hint_Case_2", GardenTips.Gear, GardenTips.FirstAcross);
        suitcase.Says(suitcase.Manager.OnPuzzleOpened, "Pell_L8_How_Case")
            .Solved.Calls(script.Bg1SuitCase1stPuzzleCompleted);
        script.puzzle1Trigger = tiles;
    }
}

/// <summary>Leather, with a brass plate on its lid: a field with a gear, and a swallow above it.</summary>
internal sealed class Suitcase() : CloseUp(GardenLight.Tunnel)
{
    public static readonly SKRectI Tiles = SKRectI.Create(420, 250, 420, 420);

    private static readonly Material Hide = Material.Leather.Of(new(152, 90, 58));

    private static readonly Suitcase View = new();
    public static Painting Ground { get; } = View.Background("suitcase-close-up");
    public static Painting CaseKey { get; } = View.Part("case-key");
    public static Painting CaseHammer { get; } = View.Part("case-hammer");
    public static Painting CaseLid { get; } = View.Part("case-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Flags(Whole, new(630, -300), new(112, 128, 142));
            p.Shadow(Paths.Rect(70, 50, 1120, 770), 26, 0.7f, 40);
            p.Form(Paths.Rect(70, 50, 1120, 770), Hide, 40);
            var inside = Paths.Rect(120, 100, 1020, 670);
            p.Shape(inside, Material.Velvet.Of(new(58, 92, 116)), 20);
            p.Hollow(inside, 46, 20);
            foreach (var y in new[] { 250f, 620 })
                p.Form(Paths.Rect(120, y, 1020, 26), Hide.Lit(-0.1f), 4);
            p.Letter(Paths.Rect(820, 140, 200, 90), 4, 3);
        });
        s.Apart("case-key", p => p.Put(new Prop(TunnelThings.MotorKey) { Turn = -8 }, 390, 560, 220, Footing.Lying));
        s.Apart("case-hammer", p => p.Put(new Prop(Finds.Hammer) { Turn = 28 }, 850, 660, 400, Footing.Lying));
        s.Apart("case-lid", p =>
        {
            var lid = Paths.Rect(60, 40, 1140, 780);
            p.Shadow(lid, 20, 0.6f, 40);
            p.Form(lid, Hide.Lit(0.05f), 40);
            foreach (var x in new[] { 180f, 1010 })
            {
                p.Form(Paths.Rect(x, 40, 70, 780), Hide.Lit(-0.25f), 4, upright: true);
                p.Form(Paths.Rect(x - 10, 640, 90, 70), Material.Brass, 10);
            }
            p.Plate(Paths.Rect(390, 130, 480, 570), Material.Brass, 24, 7);
            p.Swallow(630, 190, 70, Material.Brass.Color.Lit(-0.6f), 2);
            p.Copy(GearBoard.Plate, Tiles.Left, Tiles.Top + 66, 420f / CloseUp.Width);
        });
    }
}
