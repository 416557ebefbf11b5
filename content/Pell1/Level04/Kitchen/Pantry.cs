using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private ZoomShot AtPantry()
    {
        var openInRoom = kitchen.Part(KitchenPassage.PantryOpen).Hidden();
        var pantry = ZoomShot(23, kitchen.Area("pantry", 1180, 306, 236, 480).Hidden(), Pantry.Ground);
        var preserves = StepsIn(15, pantry);
        var left = pantry.Area("what is left", 60, 40, 1140, 780).Says("Pell_L4_JamLeft").Hidden();
        var jam = pantry.Area("jam", 60, 40, 1140, 780).Says("Pell_L4_Jam");
        var jar = pantry.Part(Pantry.Jar);
        var open = pantry.Part(Pantry.JarOpen).Says("Pell_L4_JarOpen").Hidden();
        var ring = pantry.Collectable(RubberRing, Pantry.Ring).Hidden();
        ring.Hides(jam).Shows(left);
        var lid = pantry.Over(Pantry.Jar).Hidden();
        var doors = pantry.Part(Pantry.Doors).Says(Line(18));
        preserves.Drop(PantryKey, Pantry.Padlock).Says(Line(18)).Refuses("Pell_L4_Force", Wrench).Sounds(HouseSounds.KeyInLock)
            .Plays(1, clip => clip.Vanish(doors, 0.5f).At(0.5f, Sound(HouseSounds.DoorOpen).Play)).Shows(lid, openInRoom);
        preserves.Click(lid).Sounds(HouseSounds.GlassClink)
            .Plays(0.6f, clip => clip.Vanish(jar, until: 0.3f).Appear(open, until: 0.3f).Appear(ring, 0.2f))
            .Hides(lid);
        return pantry;
    }
}

/// <summary>Jam behind a padlock. One jar has a red rubber ring under its lid.</summary>
internal sealed class Pantry() : SmallSet(HotelLight.Kitchen, centimetre: 12.5f, above: 9, far: 150)
{
    private const float Upper = -3, Lower = 30;

    private static readonly Material Wood = Material.Painted.Of(new(98, 142, 126)) with { Carved = 1 };
    private static readonly Pantry View = new();
    public static Painting Ground { get; } = View.Background("pantry");
    public static Painting Ring { get; } = View.Part("pantry-ring");
    public static Painting Jar { get; } = View.Part("pantry-jar");
    public static Painting JarOpen { get; } = View.Part("pantry-jar-open");
    public static Painting Doors { get; } = View.Part("pantry-doors");

    /// <summary>Where the padlock hangs.</summary>
    public static readonly SKRectI Padlock = SKRectI.Create(470, 330, 320, 340);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Case(Wood, new(0, -1, -10), new(106, 72, 28), wall: 3.4f));
        set.Boards(Material.Oak, 0, Upper, -10, 99, 22, boards: 2);
        foreach (var (number, x, z) in new[] { (1, -43f, -13f), (0, -31, -6), (4, -17, -14), (2, -7, -5), (7, 8, -13), (3, 20, -5),
            (10, 33, -14), (5, 43, -6) })
            set.Put(Preserves.Jar(number), x, Upper, z, turn: number * 7 % 24 - 12, scale: 1.1f);
        foreach (var (number, x, z) in new[] { (6, -41f, -10f), (13, -28, -15), (8, 39, -13), (9, 44, -2) })
            set.Put(Preserves.Jar(number), x, Lower, z, turn: number * 5 % 20 - 10, scale: 1.1f);
        set.Put(Finds.Loaf, 8, Lower, -13, turn: 18, scale: 0.8f);
        set.Put(Finds.Butter, 23, Lower, -5, turn: -14, scale: 0.9f);
        set.Put(Preserves.Mouse, 33, Lower, 1, turn: -52);
        set.Apart("pantry-jar", Preserves.WithRing, -13, Lower, -3, turn: 8, scale: 1.24f);
        set.Apart("pantry-jar-open", Preserves.Opened, -13, Lower, -3, turn: 8, scale: 1.24f);
        set.Apart("pantry-ring", Set.Lying(HotelItems.RubberRing), 3, Lower, 0, scale: 0.9f);
        set.Apart("pantry-doors", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Door(Wood, new(side * 51, 33, 7), side, 50.6f, 68, 0, panels: 2);
                c.Block(Material.Iron.Lit(0.2f), new(side * 6, 0, 9.6f), new(9, 7, 1.2f), 0.5f);
                c.Ring(Material.Iron.Lit(0.3f), new(side * 2.4f, 0, 11), 2, 0.7f);
            }
            foreach (var (x, y) in new[] { (-38f, -24f), (-17, 22), (14, -11), (41, 13) })
                Knot(c, x, y);
            using (c.At(0, 25, 13, scale: 2.1f))
                c.Put(Finds.Padlock);
        }), 0, 0, 0);
    }

    /// <summary>It shows through the paint.</summary>
    private static void Knot(Clay c, float x, float y)
    {
        c.Ball(Wood.Lit(-0.12f), new(x, y, 9.7f), new Vector3(1.5f, 2, 0.5f));
        c.Ball(Wood.Lit(-0.34f), new(x, y, 10), new Vector3(0.8f, 1.1f, 0.4f));
    }
}
