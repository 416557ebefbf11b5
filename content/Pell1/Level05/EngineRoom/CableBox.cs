using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <param name="fuse">Gives the starter its current.</param>
    private ZoomShot AtCableBox(out Step fuse)
    {
        var box = ZoomShot(8, engineRoom.Area("cable box", 742, 566, 104, 140).Hidden(), CableBox.Ground);
        box.Opened.Calls(script.hiddenObjectOnOpenZS);
        box.Closed.Calls(script.hiddenObjectOncloseZS);
        var (prise, press) = (StepsIn(10, box), StepsIn(30, box));
        var torn = box.Part(CableBox.Torn);
        var whole = box.Part(CableBox.Mended).Hidden();
        var cable = box.Spot("torn cable", 330, 300, 480, 270).Hidden();
        box.Part(CableBox.Fuse);
        var dead = box.Area("fuse without current", 789, 551, 258, 198).Says(Line(92)).Hidden();
        var live = box.Area("fuse", 789, 551, 258, 198).Hidden();
        var lid = box.Part(CableBox.Lid);
        prise.Drop(LetterOpener, CableBox.Lid).Says(Line(9)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(lid))
            .Shows(cable, dead).Started.Calls(script.hiddenplayanimation);

        var tools = BagSequence(cable);
        Action[] used = [script.slot1_drag, script.stabler, script.clay, script.sprayfire, script.cluegun];
        for (var tool = Drill; tool < SolderingIron; tool++)
        {
            var wrong = tools.Drop(tool);
            wrong.Started.Calls(used[tool]);
            wrong.Completed.Says(Line(60 + tool));
        }
        solder = tools.Drop(SolderingIron).Sounds(HouseSounds.Sparks)
            .Plays(0.9f, clip => clip.Vanish(torn, 0.4f).Appear(whole, 0.4f))
            .Hides(cable, dead).Shows(live);
        solder.Started.Calls(script.hiddengamehintOnCompleted);
        solder.Completed.Says(Line(65));
        cable.Says(Line(10));
        script.hiddenObjectItemPlay = cable.Object.Require<Pell_Common.HiddenObjectItemPlayAnimation>();

        fuse = press.Click(live).Sounds(HouseSounds.LampOn).Hides(live, box).ThenCloses();
        fuse.Started.Calls(script.EngineHint);
        return box;
    }
}

/// <summary>A cable, torn in two, and a fuse that waits for it.</summary>
internal sealed class CableBox() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKRect Box = new(130, 70, 1130, 790);

    private static readonly CableBox View = new();
    public static Painting Ground { get; } = View.Background("cable-box");
    public static Painting Torn { get; } = View.Part("cable-torn");
    public static Painting Mended { get; } = View.Part("cable-whole");
    public static Painting Fuse { get; } = View.Part("cable-fuse");
    public static Painting Lid { get; } = View.Part("cable-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol);
            p.Plate(Box, ShipLight.Petrol.Lit(0.16f), 24, 10);
            p.Fill(Box.Shrink(40), new(32, 42, 58), 12);
            p.Hollow(Box.Shrink(40), 50, 12);
            p.Strand("M170 430C260 400 330 470 440 430", new(186, 64, 54), 40);
            p.Strand("M690 460C780 420 880 480 1090 430", new(186, 64, 54), 40);
        });
        s.Apart("cable-torn", p =>
        {
            foreach (var (x, way) in new[] { (440f, 1), (690, -1) })
                for (var i = 0; i < 6; i++)
                    p.Line(x, 434 + i * 5, x + way * (50 + i % 3 * 16), 404 + i * 15, ShipLight.Copper.Color.Lit(0.2f), 6);
        });
        s.Apart("cable-whole", p =>
        {
            p.Strand("M430 432C520 410 600 470 700 456", new(186, 64, 54), 40);
            p.Ball(566, 440, 34, Material.Steel.Lit(0.2f));
        });
        s.Apart("cable-fuse", p =>
        {
            p.Plate(new SKRect(800, 560, 1020, 720), Material.Brass, 18, 7);
            p.Ball(910, 640, 52, new(new(206, 58, 48), Grain.None, Gloss: 0.5f));
        });
        s.Apart("cable-lid", p =>
        {
            p.Plate(Box.Shrink(-6), ShipLight.Petrol.Lit(0.26f), 24, 12);
            p.Engrave("game-icons:power-lightning", Box.MidX, Box.MidY, 300, Material.Brass.Color, 0, 3);
            foreach (var x in new[] { 330f, 930 })
                p.Form(Paths.Rect(x - 50, 44, 100, 60), Material.Steel, 12);
        });
    }
}
