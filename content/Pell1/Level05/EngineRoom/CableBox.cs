using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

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
        var whole = box.Part(CableBox.Mended).Says(Line(140)).Refuses(Line(140)).Hidden();
        var cable = box.Spot("torn cable", 330, 300, 480, 270).Hidden();
        box.Part(CableBox.Fuse);
        var dead = box.Area("fuse without current", 789, 551, 258, 198).Says(Line(92)).Hidden();
        var live = box.Area("fuse", 789, 551, 258, 198).Hidden();
        var lid = box.Part(CableBox.Lid);
        var openInRoom = engineRoom.Group("open cable box").Hidden();
        openInRoom.Part(EngineRoom.CableBoxOpen);
        openInRoom.FromAfar(717, 585, width: 154, torn, whole);
        prise.Drop(LetterOpener, CableBox.Lid).Says(Line(9)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(lid))
            .Shows(cable, dead, openInRoom).Started.Calls(script.hiddenplayanimation);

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
        cable.Says(Line(10)).Refuses(Line(130), Tape);
        script.hiddenObjectItemPlay = cable.Object.Require<Pell_Common.HiddenObjectItemPlayAnimation>();

        fuse = press.Click(live).Sounds(HouseSounds.LampOn).Hides(live, box).ThenCloses();
        fuse.Started.Calls(script.EngineHint);
        return box;
    }
}

/// <summary>A cable, torn in two, and a fuse that waits for it.</summary>
internal sealed class CableBox() : SmallSet(ShipLight.EngineRoom, centimetre: 14, above: 2, far: 160)
{
    private static readonly Material Red = Makings.Glaze(new(186, 64, 54)), Black = Makings.Glaze(new(52, 52, 62));

    private static readonly CableBox View = new();
    public static Painting Ground { get; } = View.Background("cable-box");
    public static Painting Torn { get; } = View.Part("cable-torn");
    public static Painting Mended { get; } = View.Part("cable-whole");
    public static Painting Fuse { get; } = View.Part("cable-fuse");
    public static Painting Lid { get; } = View.Part("cable-lid");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Skin(-18, -40));
        set.Shape(c => c.WallCase(ShipLight.NearPetrol.Lit(0.16f), new Material(new(66, 76, 92), Grain.Metal), 0, 0, 68, 48, 14));
        set.Shape(c =>
        {
            c.Bend(Red, 1.7f, 1.7f, 0, new(-34, -3, -8), new(-28, 1.4f, -5), new(-22, -3, -4), new(-13.6f, 0, -3));
            c.Bend(Red, 1.7f, 1.7f, 0, new(34, -1, -8), new(27, 3.4f, -5), new(18, -2, -4), new(4.4f, 1.6f, -3));
            c.Bend(Black, 1.1f, 1.1f, 0, new(-34, 14, -10), new(-20, 19, -8), new(0, 12, -9), new(10, 16, -9));
            c.Bend(Makings.Glaze(new(84, 128, 96)), 1, 1, 0, new(-34, 10, -11), new(-22, 11, -10),
                new(-4, 18, -9), new(10, 18, -9));
            foreach (var x in new[] { -26f, 26 })           // porcelain holds them
            {
                c.Block(Makings.Glaze(new(222, 214, 196)), new(x, 0.6f, -8), new(5, 8, 8), 1.4f);
                c.Screw(x, -2.6f, -3.6f, 0.7f);
            }
            foreach (var (i, x) in new[] { -22f, -8, 6, 20 }.Index())
            {
                using (c.At(x, -15.6f, -11, 0, 90))
                {
                    c.Turned(Makings.Glaze(new(222, 214, 196)), "M0 0L4 0L3.4 -4L0 -4Z", 0.4f);
                    c.Turned(Material.Brass, "M0 -3.6L1.8 -3.6L1.6 -5.4L0 -5.4Z", 0.3f);
                }
                c.Bend(i % 2 == 0 ? Black : Red, 0.7f, 0.7f, 0, new(x, -15, -6),
                    new(x + 5, -10 - i % 2 * 2, -7), new(x + 13, -15, -6));
            }
        });
        set.Apart("cable-torn", new(c =>
        {
            foreach (var (x, way) in new[] { (-13.6f, 1), (4.4f, -1) })
            {
                for (var i = 0; i < 9; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    c.Bend(ShipLight.Copper.Lit(0.2f), 0.22f, 0.16f, 0,
                        new(x - way * 1.2f, (way < 0 ? 1.6f : 0) + sin * 0.6f, cos * 0.6f),
                        new(x + way * 2, 0.6f + sin * 1.2f, cos), new(x + way * (3.6f + i % 3), 0.6f + sin * 3, cos * 2.4f));
                }
            }
        }), 0, 0, -3);
        set.Apart("cable-whole", new(c =>
        {
            c.Bend(Red, 1.7f, 1.7f, 0, new(-14, 0, 0), new(-5, -1.6f, 0.4f), new(5, 1.6f, 0));
            c.Ball(Material.Steel.Lit(0.2f), new(-4.6f, -1.2f, 0.6f), new Vector3(3.4f, 2.6f, 2.5f));
            c.Ball(Material.Steel.Lit(0.2f), new(-2, -0.6f, 0.8f), new Vector3(2.4f, 2.2f, 2.3f), join: 1);
        }), 0, 0, -3);
        set.Apart("cable-fuse", new(c =>
        {
            c.Block(Material.Brass, default, new(16, 11.6f, 3), 1.2f);
            c.Screws(0, 0, 1.6f, 12.6f, 8.2f, 0.7f);
            using (c.At(0, 0, 1, 0, 90))
            {
                c.Turned(Material.Brass.Lit(0.14f), "M0 0L4.4 0L4 -1.6L0 -1.6Z", 0.3f);
                c.Turned(Makings.Glaze(new(206, 58, 48)), "M0 -1L3.3 -1C3.3 -4.4 2 -5 0 -5Z", 0.5f);
            }
        }), 20, 15.4f, -9);
        set.Apart("cable-lid", new(c =>
        {
            c.Upright(ShipLight.NearPetrol.Lit(0.22f), default, new(75, 55, 2.6f), 1.2f);
            c.Upright(ShipLight.NearPetrol.Lit(-0.04f), new(0, 0, 0.7f), new(64, 44, 1.6f), 0.6f);
            c.Upright(ShipLight.NearPetrol.Lit(0.3f), new(0, 0, 1), new(60, 40, 2.2f), 0.9f);
            c.Screws(0, 0, 1.8f, 69, 49, 1);
            using (c.At(0, 0, 2.4f, scale: 1.8f))
                c.Badge(Sign.Bolt, Makings.Glaze(new(206, 138, 44)), Makings.Glaze(new(60, 52, 66)));
            foreach (var x in new[] { -21f, 21 })
            {
                c.Block(Material.Steel, new(x, -26, 2), new(8, 6, 3), 0.8f);
                c.Bend(Material.Steel.Lit(0.2f), 0.7f, 0.7f, 0, new(x - 2.4f, -26, 4), new(x - 2.4f, -20, 4.6f),
                    new(x + 2.4f, -20, 4.6f), new(x + 2.4f, -26, 4));
            }
            c.Rod(Material.Brass, 1.2f, 1.2f, 0, new(-24, 28, 1), new(24, 28, 1));
            foreach (var (i, wire) in new[] { Red, Black, Makings.Glaze(new(222, 172, 76)) }.Index())          // it was shut in a hurry
                c.Bend(wire, 0.9f, 0.9f, 0, new(33, 6 + i * 4, -2), new(39, 7 + i * 4, 2), new(40 + i, 13 + i * 5, 4), new(36 - i, 17 + i * 3, 3.4f));
        }), 0, 0, 3);
    }
}
