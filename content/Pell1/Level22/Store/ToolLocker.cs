using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Solving soupButtons = null!;

    /// <summary>It opens for whoever knows the way of every soup.</summary>
    private void AtToolLocker()
    {
        var locker = ZoomShot(31, store.Area("tool locker", TinCity.LockerAt), ToolLocker.Ground);
        locker.Area(ToolLocker.Tools).Says("Pell_L22_Tools");
        locker.Area(ToolLocker.Cactus).Says("Pell_L22_Cactus");
        var bar = locker.Collectable(Crowbar, ToolLocker.Bar, uses: 2).Hidden();
        var door = locker.Part(ToolLocker.Door);
        store.BehindFromAfar(door, SKRectI.Create(330, 60, 560, 746), SKRectI.Create(404, 450, 130, 173), things: bar);
        soupButtons = Lock(5, locker, new SoupButtons(), script.ToolsAreFree, tips: 10).Refuses("Pell_L22_SoupyButtons");
        StepsIn(25, locker).Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(bar).Vanish(door, 0.1f, 0.8f)).Hides(soupButtons);
    }
}

/// <summary>The way of every soup: pot, ladle, bowl, spoon. Small steps lead from a stove to a mouth.</summary>
public sealed class SoupButtons() : InOrder(LevelManager_22.SoupButtonsSolved, [1, 3, 2, 0], [.. ToolLocker.Buttons.Select((button, i) => (button.Name, ToolLocker.PlaceOf(i)))], 200)
{
    protected override Painting Door => ToolLocker.Door;
}

/// <summary>Whoever has this locker hangs up his tools, and waters his plants with what is left.</summary>
internal sealed class ToolLocker() : StoreView(510, 560, Unit, above: 0, far: 330)
{
    private const float Unit = 12;

    private static readonly Elevation Front = new(Unit);

    internal static readonly (string Name, string Sign, SKColor Colour)[] Buttons =
        [("spoon", "spoon", new(222, 78, 66)), ("pot", "cooking-pot", new(244, 184, 62)), ("bowl", "bubbling-bowl", new(96, 142, 208)), ("ladle", "ladle", new(236, 226, 204))];

    private static readonly ToolLocker View = new();
    public static Painting Ground { get; } = View.Background("tool-locker-near");
    public static Painting Door { get; } = View.Part("tool-locker-door");
    public static Painting Bar { get; } = View.Part("crowbar");
    public static Painting Tools { get; } = View.Detail("tools-in-the-locker");
    public static Painting Cactus { get; } = View.Detail("cactus-in-the-locker");

    /// <summary>In pixels of the close-up.</summary>
    public static SKPoint PlaceOf(int button) => new(240 + button * 260, 560);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Front.Slab(c, TinClay.Green.Lit(-0.4f), new(30, -20, 1230, 880), -30, -28);
            foreach (var side in new[] { new SKRect(10, -20, 60, 880), new(1200, -20, 1250, 880) })
                Front.Slab(c, TinClay.Green, side, -30, 2);
            Front.Slab(c, TinClay.Green.Lit(0.1f), new(50, 770, 1210, 806), -28, 0);
            Front.Slab(c, SwitchClay.Wood, new(90, 92, 1170, 140), -28, -24, 1);
            foreach (var x in new[] { 210f, 420, 630, 840, 1050 })
                Front.Bend(c, Brass, 9, (x, 116, -24), (x, 134, -20), (x, 108, -18));
        });
        set.Named("tools-in-the-locker", new(c =>
        {
            foreach (var (tool, x, y, z, turn, roll, size) in new[]
            {
                (Finds.Spanner, -35f, 1f, -18f, 0f, 0f, 1f), (Finds.Saw, -18, 3, -20, 0, 90, 0.8f), (Finds.Hammer, 17.6f, 3, -18, 0, 0, 1), (Finds.Screwdriver, 35, -27, -18, 0, 180, 1),
                (Finds.Toolbox, -24, 28.4f, -14, 12, 0, 1),
            })
                using (c.At(x, y, z, turn, 0, roll, size))
                    c.Put(tool);
        }), 0, 0, 0);
        set.Named("cactus-in-the-locker", Finds.Cactus, 28, 28.4f, -14, -10, scale: 1);
        set.Apart("crowbar", StoreFinds.Crowbar, -4, 17, -15, 0, 0, 0, 1);
        set.Apart("tool-locker-door", new(c =>
        {
            Front.Slab(c, TinClay.Green.Lit(0.04f), new(14, -30, 1246, 890), 3, 6, 1.4f);
            Front.Slab(c, TinClay.Green.Lit(0.14f), new(60, 24, 1200, 836), 5.4f, 7, 2);
            for (var i = 0; i < 4; i++)
            {
                var place = PlaceOf(i);
                Front.Disc(c, Brass, place.X, place.Y, 104, 6, 8.4f, 0.8f);
                Front.Disc(c, Glaze(Buttons[i].Colour), place.X, place.Y, 86, 7, 10.4f, 1.4f);
                c.Sign(TinClay.Lettering, Buttons[i].Sign, Front.At(place.X, place.Y, 12), 9.4f, 0.9f);
            }
            for (var step = 0; step < 4; step++)                 // four steps, from the stove to the mouth
            {
                var (x, y) = (400 + step * 152f, 318 - step * 34f);
                Front.Slab(c, SwitchClay.Ivory, new(x - 72, y, x + 72, y + 30), 6, 9, 0.8f);
                for (var dot = 0; dot <= step; dot++)
                    c.Ball(TinClay.Lettering, Front.At(x + (dot - step / 2f) * 27, y - 22, 7.4f), 0.9f);
            }
            c.Sign(Glaze(new(246, 196, 92)), "gas-stove", Front.At(222, 310, 7), 13, 0.9f);
            using (Front.From(c, 1058, 190, 7))                   // and whoever waits there
            {
                c.Ball(Glaze(new(246, 196, 92)), default, new Vector3(8, 7.6f, 2));
                c.Ball(Glaze(new(150, 44, 48)), new(0, 2.6f, 1), new Vector3(4.2f, 3.2f, 1.6f));
                c.Ball(Glaze(new(232, 120, 112)), new(0, 4.4f, 1.7f), new Vector3(2.4f, 1.2f, 1.1f));
                foreach (var side in AnimalParts.Sides)
                    c.Ball(TinClay.Lettering, new(side * 3, -2.8f, 1.6f), new Vector3(1, 1.4f, 0.7f));
            }
            Front.Slab(c, Steel, new(1150, 640, 1180, 760), 6.6f, 9.6f, 1);
            c.Raise(TinClay.Lettering, "TOOLS", Front.At(630, 790, 7.2f), 8.6f, 0.7f);
        }), 0, 0, 0);
    }
}
