using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtStrangeSuitcase(Place way)
    {
        var wide = way.Part(OfficeRoom.StrangeSuitcaseOpen).Hidden();
        var suitcase = ZoomShot(23, way.Area("strange suitcase again", 246, 650, 300, 204), SuitcaseView.Ground);
        var straps = StepsIn(12, suitcase);
        var open = StepsIn(7, suitcase);
        var laptop = suitcase.Collectable(Laptop, SuitcaseView.Laptop).Hidden();
        laptop.Taken.Says(Line(35));
        var batteries = SuitcaseView.Batteries.Select(battery => suitcase.Collectable(Battery, battery).Hidden()).ToArray();
        suitcase.Area("slippers", 180, 210, 300, 150).Says("Pell_L10_Slippers");
        var (napkin, ribbon) = (suitcase.Area("napkin", 180, 400, 290, 230).Says("Pell_L10_Napkin").Hidden(),
            suitcase.Area("ribbon", 900, 120, 240, 120).Says("Pell_L10_Ribbon").Hidden());
        var lid = suitcase.Part(SuitcaseView.Lid);
        suitcase.Greets(Line(27), of: lid);
        var plate = ZoomShot(24, suitcase.Area("lever lock", SuitcaseView.Lock).Hidden(), SuitcaseView.Ground);
        plate.Part(SuitcaseView.Lid);
        var leather = suitcase.Part(SuitcaseView.Straps);
        straps.Click(leather).Sounds(InterfaceSounds.BrassLatch).Plays(0.6f, clip => clip.Vanish(leather))
            .Shows(plate);
        levers = Riddle(3, plate, new LeverBoard(), tips: 3);
        levers.Manager.CanShowSolvingCanvas = true;
        plate.Greets(Play("Levers"));
        levers.Solved.Calls(script.BG3_SolvingComplete);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.8f, clip =>
        {
            foreach (var piece in batteries.Append(laptop))
                clip.Show(piece);
            clip.Vanish(lid);
        }).Hides(plate, lid).Shows([wide, napkin, ribbon, laptop, .. batteries]);
    }
}

/// <summary>A strange suitcase with a red ribbon caught in its lid. Later it is open: slippers, a napkin, a laptop, batteries, no
/// file.</summary>
internal sealed class SuitcaseView() : CloseUp(PensionLight.Office)
{
    private static readonly SuitcaseView View = new();
    public static Painting Ground { get; } = View.Background("suitcase-view");
    public static Painting Laptop { get; } = View.Part("suitcase-laptop");
    public static Painting Lid { get; } = View.Part("suitcase-lid");
    public static Painting Straps { get; } = View.Part("suitcase-straps");

    public static readonly SKRectI Lock = SKRectI.Create(480, 430, 300, 210);

    public static IReadOnlyList<Painting> Batteries { get; } =
        [View.Part("suitcase-battery-0"), View.Part("suitcase-battery-1"), View.Part("suitcase-battery-2")];

    protected override void Arrange(Scenery s)
    {
        var leather = Material.Leather.Of(new(152, 84, 58));
        s.OnBack(p =>
        {
            p.Shape(Whole, leather.Lit(-0.3f));
            p.Form(new SKRect(40, 40, 1220, 820), leather, 40);
            var lining = new SKRect(80, 80, 1180, 780);
            p.Shape(lining, Material.Velvet.Of(new(104, 44, 62)), 26);
            p.Hollow(lining, 60, 26);
            foreach (var x in new[] { 250f, 400 })
                p.Put(Furnishings.Shoe(1), x, 330 + (x - 250) * 0.2f, 120, Footing.Lying);
            p.Form("M180 420L460 400L470 610L190 630Z", PensionLight.Linen.Lit(0.4f), 8);
            p.Line(180, 520, 466, 502, new(198, 66, 70), 6);
            Bowlers.Sign(p, 330, 590, 1);
            p.Form("M920 132C980 170 1040 108 1140 178L1150 232L1118 214L1096 236C1040 166 986 230 914 190Z",
                Material.Velvet.Of(new(222, 48, 54)), 5, 6);
        });
        s.Apart("suitcase-laptop", p => p.Put(PensionThings.Laptop with { Turn = 4 }, 760, 440, 300, Footing.Lying));
        for (var i = 0; i < 3; i++)
        {
            var x = 610 + i * 170;
            s.Apart($"suitcase-battery-{i}",
                p => p.Put(PensionThings.Battery with { Turn = x % 7 * 6 - 16 }, x, 740, 210, Footing.Lying));
        }
        s.Apart("suitcase-lid", p =>
        {
            // Below the lid one sees a little of its front, and what is caught between them.
            p.Form(new SKRect(20, 690, 1240, 900), leather.Lit(-0.14f), 20);
            p.Form(new SKRect(20, 20, 1240, 716), leather.Lit(0.06f), 44);
            p.Fill(new SKRect(44, 716, 1216, 726), Tone.Shade);
            p.Line(Paths.Box(new SKRect(56, 56, 1204, 682), 30), leather.Color.Lit(-0.5f), 6);
            p.Ball(630, 250, 130, PensionLight.Linen);
            Bowlers.Sign(p, 630, 290, 2.6f);
            p.Form("M1060 720L1128 720L1158 836L1120 812L1088 846Z", Material.Velvet.Of(new(190, 36, 44)), 4, 5);
            p.Form("M1040 720L1110 720L1098 856L1062 826L1024 850Z", Material.Velvet.Of(new(222, 48, 54)), 5, 6);
            p.Plate(SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height), Material.Brass, 22, 8);
            p.Ball(Lock.MidX, Lock.MidY - 20, 62, PensionLight.China);
            p.Line(Lock.MidX, Lock.MidY - 16, Lock.MidX - 34, Lock.MidY - 58, new(178, 46, 54), 8);
            for (var i = 0; i < 5; i++)
                p.Form(Paths.Rect(Lock.Left + 42 + i * 46, Lock.Bottom - 62, 30, 40), Material.Steel, 6);
        });
        s.Apart("suitcase-straps", p =>
        {
            foreach (var x in new[] { 250f, 900 })
            {
                p.Form(new SKRect(x, -20, x + 110, 900), Material.Leather.Of(new(92, 50, 44)), 6, upright: true);
                p.Plate(Paths.Rect(x - 18, 500, 146, 120), Material.Brass, 18, 8);
                p.Form(new SKRect(x + 12, 520, x + 98, 600), Material.Leather.Of(new(92, 50, 44)), 6);
                p.Form(new SKRect(x + 50, 490, x + 62, 566), Material.Steel, 4, upright: true);
            }
        });
    }
}
