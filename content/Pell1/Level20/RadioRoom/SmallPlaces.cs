/*
 * Connects three spots of the radio room with their near views and builds those views. Each method
 * of the scene zooms from a rectangle of ScreenRoom into a painting, makes details speak, and
 * shows the thing to be collected twice: large in the near view and small in the room. The view
 * classes set up clay before the blurred room that RadioView paints. The strings in Build must
 * match those asked for by Detail and Part. The methods need radio to be set before they run.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtRadiator()
    {
        var view = ZoomShot(19, radio.Area("radiator", ScreenRoom.RadiatorAt), RadiatorView.Ground).Greets(Line(36));
        view.Area(RadiatorView.Radiator).Says("Pell_L20_Sock");
        // The Collectable is an argument, so it is made in the near view before FromAfar places it
        // in the room. Its position there is set by hand and doesn't follow RadiatorAt.
        radio.FromAfar(368, 577, width: 216, view.Collectable(OctopusTag, RadiatorView.Tag));
    }

    private void AtUmbrellaStand()
    {
        var stand = ZoomShot(32, radio.Area("umbrella stand", ScreenRoom.StandAt), StandView.Ground);
        stand.Area(StandView.Boots).Says("Pell_L20_RedBoots");
        radio.FromAfar(369, 525, width: 468, stand.Collectable(Umbrella, StandView.Umbrella));
    }

    private void AtHook()
    {
        var hook = ZoomShot(34, radio.Area("hook", ScreenRoom.HookAt), HookView.Ground);
        // These rectangles are matched to HookView by hand: headphones and keys hang 44 units
        // apart there, 660 at 15 to the centimetre, and the middles here are 680 apart.
        hook.Area("headphones", 140, 150, 260, 400).Says("Pell_L20_Headphones");
        hook.Area("keys", 850, 150, 200, 400).Says("Pell_L20_Keys");
        radio.FromAfar(1158, 292, width: 219, hook.Collectable(TornGlove, HookView.Glove));
    }
}

/// <summary>Somebody dries his things here, and hasn't come back for them.</summary>
internal sealed class RadiatorView() : RadioView(480, 620, centimetre: 13.4f, above: 10)
{
    private static readonly RadiatorView View = new();
    public static Painting Ground { get; } = View.Background("radiator-near");
    public static Painting Radiator { get; } = View.Detail("radiator-with-a-sock");
    public static Painting Tag { get; } = View.Part("tag-on-the-radiator");

    protected override void Build(Set set)
    {
        set.Named("radiator-with-a-sock", Furniture.Radiator, -2, 42, 0);
        set.Shape(c =>
        {
            // A puddle, flattened to 0.5 just above the floor at 42, and a drop 20 above it, still
            // on its way.
            c.Ball(new(new(126, 190, 190), Grain.None, 1, 0, 1), new(16, 41, 22), new Vector3(13, 0.5f, 6));
            c.Ball(new(new(150, 214, 210), Grain.None, 1, 0, 1), new(17, 21, 9), new Vector3(0.9f, 1.4f, 0.9f));
        });
        set.Apart("tag-on-the-radiator", RadioFinds.OctopusTag, 15, -23.4f, 6, -8, scale: 1.2f);
    }
}

/// <summary>It would like to go out again.</summary>
internal sealed class StandView() : RadioView(620, 760, centimetre: 7, above: 10, far: 260)
{
    private static readonly StandView View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand-near");
    public static Painting Boots { get; } = View.Detail("stand-and-its-boots");
    public static Painting Umbrella { get; } = View.Part("umbrella-near");

    protected override void Behind(Painter p)
    {
        // The room without its stand, or a blurred second one would show behind the near one. The
        // point repeats the constructor's 620 and 760, because the base class keeps its x and y to
        // itself.
        p.BlurredAround(ScreenRoom.WithoutStand, 620, 760, 2.4f);
        foreach (var (x, wide) in new[] { (590f, 170f), (830, 150) })        // what it stands in
            using (var shade = Paths.Oval(Paths.Rect(x - wide, 776, wide * 2, 66)))
                p.SoftFill(shade, new(8, 24, 28, 190), 18);
    }

    protected override void Build(Set set)
    {
        set.Named("stand-and-its-boots", RadioClay.Stand, -6, 52, 0);
        // The umbrella's origin is its tip, so this puts the tip 26 above the foot of the stand.
        set.Apart("umbrella-near", RadioFinds.Umbrella, -8, 26, -1, 10, roll: 5);
    }
}

/// <summary>"You will not touch": so somebody has hung a glove beside it.</summary>
internal sealed class HookView() : RadioView(1262, 380, centimetre: 15, above: 2)
{
    private static readonly HookView View = new();
    public static Painting Ground { get; } = View.Background("hook-near");
    public static Painting Glove { get; } = View.Part("glove-near");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(RadioClay.Ochre with { Strength = 0.4f }, new(0, 0, -8), new(110, 80, 8), 0.5f);
            c.Block(Makings.Glaze(new(214, 160, 84)), new(0, 15, -3.4f), new(110, 2.4f, 1.4f), 0.4f);
            // Two rows of six. i / 6 is the row: the second lies 10.6 lower and half a tile to the
            // side. Tiles of 19.4 every 20 leave a joint of 0.6, and the shade repeats after four
            // tiles, from -0.1 to 0.02.
            for (var i = 0; i < 12; i++)
                c.Block(RadioClay.Slate.Lit(i * 5 % 4 * 0.04f - 0.1f), new(i % 6 * 20 - 52 + i / 6 * 10, 21.6f + i / 6 * 10.6f, -3.6f), new(19.4f, 10, 2), 1);
            c.Block(RadioClay.Bakelite, new(-2, -19, -2.4f), new(66, 9, 3.4f), 1.4f);
            // The same three x values place the headphones, the glove and the keys below, so a
            // hook moves only together with what hangs on it.
            foreach (var x in new[] { -24f, -2, 20 })
                c.Bend(Makings.Brass, 1, 0.8f, 0, new(x, -19, -1), new(x, -14.6f, 2), new(x, -14.2f, 5), new(x, -17, 6));
        });
        set.Put(Finds.Headphones, -24, 2.6f, 4, scale: 0.9f);
        set.Put(Finds.KeyRing, 20, 0.6f, 4.4f);
        set.Apart("glove-near", ScreenRoom.HangingGlove, -2, -17, 3.4f, scale: 1.15f);
    }
}
