using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The office, shut until seven. A monitor glows from below, and the keys fly over the wall like birds.</summary>
internal sealed class OfficeRoom : Room
{
    private const float Floor = 760, DeskTop = 566, DeskZ = 190;

    private static readonly SKColor Screen = new(134, 226, 240), Bulb = new(126, 240, 140);
    private static readonly SKRect KeyBoard = new(380, 120, 720, 410), Door = new(1330, 250, 1490, Floor);

    private static readonly OfficeRoom View = new();
    public static Painting Ground { get; } = View.Background("pension-office");
    public static Painting StrangeSuitcase { get; } = View.Part("strange-suitcase");
    public static Painting StrangeSuitcaseOpen { get; } = View.Part("strange-suitcase-open");
    public static Painting StoolUnderTheCamera { get; } = View.Part("stool-under-the-camera");
    public static Painting PlantInPlace { get; } = View.Part("plant");
    public static Painting PlantAside { get; } = View.Part("plant-aside");
    public static Painting ScreenLit { get; } = View.Part("screen-lit");
    public static Painting CableInTheSocket { get; } = View.Part("cable-in-the-socket");
    public static Painting ButtonOnTheKeys { get; } = View.Part("button-on-the-keys");
    public static Painting ButtonOnTheLamp { get; } = View.Part("button-on-the-lamp");
    public static Painting LaptopOnTheDesk { get; } = View.Part("laptop-on-the-desk");
    public static Painting Sugar { get; } = View.Part("sugar");

    protected override Stage Stage { get; } =
        new(Left: 250, Ceiling: 60, Right: 1670, Floor: Floor) { Eye = new SKPoint(960, 410) };

    protected override Finish Finish { get; } =
        new(new SKColor(8, 34, 74), Contrast: 0.3f, Bloom: 0.6f, Corners: 0.5f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(116, 140, 182), new(110, 134, 176));
        s.Lamp(736, 486, 230, Bulb, 1, reach: 400, size: 40);
        s.Lamp(860, 200, 820, new(206, 204, 216), 0.66f, reach: 700, size: 120);
        s.Lamp(1000, 380, 1080, new(255, 206, 160), 1.1f, reach: 380, size: 90);

        s.Floor((p, r) => p.Planks(r, PensionLight.Wood.Lit(-0.1f), 96));
        s.Rug(new SKRect(560, 330, 1320, 520), new(52, 112, 92), new(226, 178, 92), Prints.Shell);
        s.Ceiling((p, r) => p.Shape(r, Material.Plaster.Of(new(140, 158, 180))));
        s.Walls((p, r) =>
        {
            p.Planks(r, Material.Painted.Of(new(112, 142, 174)), 86, upright: true, length: 1600);
            p.Wainscot(new SKRect(r.Left, 600, r.Right, r.Bottom), PensionLight.Wood.Of(new(206, 148, 66)), 170);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 22), PensionLight.Wood.Of(new(206, 148, 66)));
        });
        s.On(s.Stage.LeftWall, new SKRect(40, 180, 420, Floor),
            p => p.Door(new SKRect(110, 250, 320, Floor), PensionLight.DarkWood.Lit(0.24f), panels: 2));
        s.OnBack(p =>
        {
            Photo(p);
            p.Door(Door, PensionLight.Navy.Lit(0.2f), panels: 3);
            CorridorLight(p, new(1342, 138, 1478, 222));
            p.Put(Furnishings.Camera, 1410, 212, 76, Footing.Hanging);
            // Her rules of the house.
            p.Letter(Paths.Rect(1174, 274, 84, 104), 4);
            p.Ball(1218, 284, 6, new(new(206, 56, 50), Grain.None, Gloss: 0.5f));
        });
        s.PutIn(OfficeThings.Keys, KeyBoard.MidX, KeyBoard.Bottom, 6, KeyBoard.Width / 57, hangs: true);
        Luggage(s);
        Desk(s);
        s.PutIn(OfficeThings.DeskLamp, 736, DeskTop, DeskZ - 64, 3);
        SugarCounter(s);
        s.Furnish(Dog.Dachshund.InBasket(), 1120, 700, -16, 3);
        s.Apart("stool-under-the-camera", () => s.Stand(PensionThings.StepStool, 1410, 90, 190));
        s.Apart("plant", () => Plant(s, 1476, 150));
        s.Apart("plant-aside", () => Plant(s, 1590, 150));
        s.Motes(new SKRect(700, 300, 1300, 760), 40, Screen);
    }

    /// <summary>A pane above the door: behind it burns the red lantern of the back stairs, and through it the camera
    /// looks.</summary>
    private static void CorridorLight(Painter p, SKRect pane)
    {
        p.Plate(pane.Shrink(-12), PensionLight.Navy.Lit(0.2f), 4, 4);
        p.Blend(pane, new(206, 74, 66), new(118, 34, 52));
        p.Shining(Paths.Box(pane), 0.85f);
        p.Hollow(pane, 10);
    }

    /// <summary>The whole staff.</summary>
    private static void Photo(Painter p)
    {
        var r = p.Frame(new SKRect(786, 174, 946, 356), Material.Gilt, 13);
        using var frame = p.Inside(r);
        p.Blend(r, new(228, 206, 164), new(190, 160, 120));
        p.PutAt(Staff.Seen(0, 0), r.MidX - 4, r.Bottom + 174, 1.75f, Footing.Free);
    }

    /// <summary>Aurora, and a dachshund who does the books.</summary>
    private static Sculpture Staff { get; } =
        new Puppet((c, j) => c.Garment(Makings.Cloth(new(150, 72, 88)), 0.8f, 0, (j.Neck + new Vector3(0, 6, 0), 10, 8),
        (j.Back(36), 19, 12), (j.Back(12), 17, 12), (j.Hips, 20, 14)), (c, _) =>
    {
        var hair = Makings.Cloth(new(186, 180, 190));
        c.Ball(hair, new(0, -6.4f, -4), new Vector3(16.4f, 14, 14.4f));
        c.Ball(hair, new(0, -22, -4), new Vector3(7.4f, 6.4f, 7), join: 2);
        foreach (var side in new[] { -1, 1 })
            c.Ring(Makings.Brass, new(side * 5.4f, -0.6f, 15.4f), 4, 0.5f);
    }) { Sleeves = Makings.Cloth(new(150, 72, 88)) }.In(Pose.Standing with
    {
        LeftHand = new(-8, -98, 24), RightHand = new(12, -94, 24), Tilt = -6, Look = 8, Face = Feeling.Glad,
    }, (c, _) =>
    {
        using (c.At(7, -88, 22, 30, scale: 0.72f))
            c.Put(Dog.Dachshund.Sitting);
        c.CutBelow(-88);
    });

    private static void Luggage(Scenery s)
    {
        var r = new SKRect(376, 470, 640, Floor);
        s.Shelves(r, 90, 84, PensionLight.DarkWood.Lit(0.16f), 2);
        s.Stand(new Prop(Level04.Luggage.Trunk), r.MidX, 70, 84, r.Top + 134);
        s.Stand(new Prop(Level04.Luggage.HatBox), r.MidX - 46, 70, 62, r.Top);
        s.Stand(new Prop(Level04.Luggage.VanityCase), r.MidX + 50, 70, 52, r.Top);
        s.Apart("strange-suitcase", () => s.Stand(Furnishings.StrangeSuitcase, 520, 330, 140));
        s.Apart("strange-suitcase-open", () => s.Stand(Furnishings.StrangeSuitcaseOpen, 520, 331, 190));
    }

    private static void Desk(Scenery s)
    {
        s.Furnish(OfficeThings.Desk, 925, DeskZ - 65);
        s.PutIn(OfficeThings.Monitor, 1010, DeskTop, DeskZ - 84);
        s.Apart("screen-lit", () => s.PutIn(OfficeThings.LitMonitor, 1010, DeskTop, DeskZ - 84));
        s.Apart("cable-in-the-socket", () => s.On(s.Stage.Facing(DeskZ + 2), new SKRect(880, 560, 1000, 740), p =>
        {
            p.Line(Paths.Parse($"M935 685C935 730 985 720 980 670L974 {DeskTop + 14}"), new(34, 40, 58), 7);
            p.Form(new SKRect(916, 670, 954, 702), new(new(52, 60, 84), Grain.None, Gloss: 0.2f), 8);
        }));
        s.Apart("button-on-the-keys", () => s.Stand(ButtonTheMonkey.Asleep, 1012, DeskZ - 14, 92, on: DeskTop - 8));
        s.Apart("button-on-the-lamp", () => s.Stand(ButtonTheMonkey.Sitting(), 596, 10, 92, on: KeyBoard.Top + 4));
        s.Apart("laptop-on-the-desk",
            () => s.On(s.Stage.Facing(DeskZ - 20), new SKRect(740, DeskTop - 120, 900, DeskTop + 12), p =>
        {
            p.Form(new SKRect(762, DeskTop - 94, 886, DeskTop - 12), new(new(142, 148, 164), Grain.Metal, 1, 0.3f, 0.3f), 6);
            p.Fill(new SKRect(770, DeskTop - 86, 878, DeskTop - 20), new(40, 58, 96), 3);
            p.Form($"M756 {DeskTop - 12}L892 {DeskTop - 12}L904 {DeskTop}L744 {DeskTop}Z",
                new(new(162, 168, 184), Grain.Metal, 1, 0.3f, 0.3f), 3);
        }));
        s.On(s.Stage.Facing(DeskZ + 1), new SKRect(890, 640, 990, 740), p =>
        {
            // The socket, and no cable in it.
            p.Plate(Paths.Rect(917, 667, 36, 36), Material.Brass.Lit(-0.1f), 6, 3);
            foreach (var x in new[] { 928f, 942 })
                p.Fill(Paths.Circle(x, 685, 4), Tone.Shade);
        });
    }

    private static void SugarCounter(Scenery s)
    {
        var r = new SKRect(1172, 600, 1300, Floor);
        s.Furnish(OfficeThings.SmallCupboard, r.MidX, 84);
        s.Stand(Crockery.LiddedBowl(new(236, 190, 92)), r.MidX - 28, 80, 56, r.Top - 11);
        s.Apart("sugar", () => s.Stand(PensionThings.Sugar, r.MidX + 30, 112, 22, r.Top - 11));
    }

    /// <summary>It has to be asked to move.</summary>
    private static void Plant(Scenery s, float x, float z) =>
        s.On(s.Stage.Facing(z), new SKRect(x - 330, 100, x + 330, Floor + 20), p =>
    {
        var (green, foot) = (new SKColor(82, 160, 92), Floor);
        p.SoftFill(Paths.Oval(new SKRect(x - 80, foot - 12, x + 80, foot + 12)), Tone.Shade.Fade(0.7f), 8);
        foreach (var (turn, length, shade) in new[] { (-150f, 210f, -0.3f), (-30, 220, -0.3f), (-120, 250, -0.16f),
            (-62, 260, -0.16f), (-90, 280, -0.05f), (-166, 170, 0.06f), (-14, 170, 0.06f), (-136, 200, 0.12f), (-46, 206, 0.12f),
            (-104, 220, 0.2f), (-76, 200, 0.26f) })
            p.Leaf(x, foot - 130, length, turn, green.Lit(shade), isNotched: true);
        p.Form($"M{x - 72} {foot - 128}L{x + 72} {foot - 128}L{x + 54} {foot}L{x - 54} {foot}Z",
            Material.Copper.Of(new(206, 120, 72)), 6, 5);
        p.Form(new SKRect(x - 80, foot - 142, x + 80, foot - 116), Material.Copper.Of(new(222, 140, 88)), 8);
    });
}
