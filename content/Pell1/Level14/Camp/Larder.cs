using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Solving larderLock = null!;

    /// <summary>Each of the three keeps one part of its lock, so that nobody eats alone.</summary>
    private void AtLarder()
    {
        var (shut, ajar) = (camp.Part(CatchersCamp.LarderShut), camp.Part(CatchersCamp.LarderAjar).Hidden());
        var door = ZoomShot(8, camp.Area("larder", 1700, 610, 206, 200), LarderFront.Ground);
        var (shelf, parts) = (StepsIn(2, door, inOrder: true), StepsIn(6, door));
        var inside = door.Part(Larder.Ground).Hidden();
        var melon = door.Collectable(Melon, Larder.Melon).Hidden();
        var dark = door.Part(Larder.NoLight).Hidden();
        var leaf = door.Group("lock of the larder");
        foreach (var (item, name, picture, place, piece) in new (int, string, Painting, SKPoint, Action)[]
        {
            (LeftWheel, "left axle", LarderLock.Wheel(isLeft: true), new(LarderLock.LeftX, LarderLock.Y), script.SolvingPiece1),
            (RightWheel, "right axle", LarderLock.Wheel(isLeft: false), new(LarderLock.RightX, LarderLock.Y), script.SolvingPiece2),
            (Lever, "slot", LarderLock.Lever, LarderLock.LeverPlace, script.SolvingPiece3),
        })
        {
            var part = leaf.Part(picture, (int)place.X - picture.Width / 2, (int)place.Y - picture.Height / 2).Hidden();
            parts.Drop(item, SKRectI.Create((int)place.X - 110, (int)place.Y - 110, 220, 220)).Says(Line(15)).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Appear(part)).Started.Calls(piece);
        }
        shelf.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.4f, clip => clip.Vanish(leaf, 0.5f, 1.1f).Appear(inside, 0.5f, 1.1f).Appear(dark, 0.5f, 1.1f)).Hides(shut).Shows(ajar);
        shelf.Drop(Lantern, Larder.NoLight).Says(Line(18)).SaysFirst(Line(92)).Sounds(HouseSounds.LampOn).Plays(1, clip => clip.Show(melon).Vanish(dark, 0, 0.8f));

        larderLock = Lock(1, door, new LarderLock(), script.SolvingCompletedBG1, tips: 2);
        larderLock.Hidden();
        script.larderLock = larderLock.Object;
    }
}

/// <summary>Behind a door with a better lock than the cages: ice, a shelf, and a melon like a jewel.</summary>
internal sealed class Larder() : SmallSet(CatcherLight.Camp, centimetre: 9, above: 8, far: 210)
{
    private static readonly Material Stone = new(new(150, 122, 132), Grain.Stone, 1.4f), Ice = new(new(186, 222, 240), Grain.None, 1, 0, 0.8f) { Clear = 0.35f };

    private static readonly Larder View = new();
    public static Painting Ground { get; } = View.Background("larder");
    public static Painting Melon { get; } = View.Part("melon-on-ice");
    public static Painting NoLight { get; } = View.Part("dark-in-the-larder");

    protected override void Behind(Painter p) => p.Fill(Whole, new(52, 44, 74));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 5; row++)
                for (var i = -3; i <= 3; i++)
                    c.Block(Stone.Lit((row * 3 + i * 5 + 20) % 4 * 0.06f - 0.14f), new(i * 27 + row % 2 * 13, -44 + row * 22, -40), new(26, 21, 12), 3);
            c.Block(Stone.Lit(0.1f), new(0, 36, -12), new(170, 8, 60), 2);
        });
        set.Boards(Material.Oak.Lit(0.06f), 0, -14, -22, 150, 26, 3, 2);
        set.Put(Finds.Ham, -46, -14, -20, 20);
        set.Put(Finds.Milk, -18, -14, -22);
        set.Put(Finds.Cheese, 6, -14, -20, -14);
        set.Put(Finds.Honey, 34, -14, -22);
        set.Put(Finds.Lemonade, 54, -14, -20);
        set.Shape(c =>
        {
            for (var i = 0; i < 13; i++)
                using (c.At(i * 8.4f - 50 + i % 2 * 2, 27 - i % 3, i % 3 * 8 - 4, i * 41, i * 13 % 20, i * 17 % 30))
                    c.Block(Ice.Lit(i % 3 * 0.05f), default, new(14, 11, 12), 1.6f);
        });
        set.Apart("melon-on-ice", CatcherFinds.Melon, 2, 22, 6, 10, scale: 1.3f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(640, 560, 320, new(190, 230, 255), 0.3f));
        s.Apart("dark-in-the-larder", p =>
        {
            p.Fill(Whole, new SKColor(16, 12, 40).Fade(0.93f));
            p.SoftFill(Paths.Circle(640, 590, 130), new SKColor(90, 130, 180).Fade(0.1f), 50);
        });
    }
}

/// <summary>Oak and brass, two axles and a slot. A bowl is cut into the wood around the left one.</summary>
internal sealed class LarderFront() : CloseUp(CatcherLight.Camp)
{
    private static readonly LarderFront View = new();
    public static Painting Ground { get; } = View.Background("larder-door");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Oak.Lit(0.14f), 140);
        foreach (var y in new[] { 60f, 800 })
            p.Form(new SKRect(-20, y - 26, 1280, y + 26), Material.Brass, 6);
        // A bowl around the left wheel, steaming cold.
        using (var bowl = Paths.Parse("M118 330C118 600 240 668 385 668C530 668 652 600 652 330"))
            p.Engrave(bowl, 0, 0, 1, new(122, 76, 48), depth: 3);
        using (var foot = Paths.Parse("M300 676L470 676L500 712L270 712Z"))
            p.Engrave(foot, 0, 0, 1, new(122, 76, 48), depth: 3);
        foreach (var x in new[] { LarderLock.LeftX, LarderLock.RightX })
        {
            p.Ball(x, LarderLock.Y, 40, Material.Brass.Lit(-0.1f));
            p.Form(new SKRect(x - 14, LarderLock.Y - 14, x + 14, LarderLock.Y + 14), Material.Steel, 3);
        }
        p.Form(new SKRect(LarderLock.LeverPlace.X - 46, 600, LarderLock.LeverPlace.X + 46, 770), Material.Brass, 12);
        p.Fill(new SKRect(LarderLock.LeverPlace.X - 9, 630, LarderLock.LeverPlace.X + 9, 740), new(40, 30, 48), 6);
        p.Swallow(1120, 716, 60, new(92, 56, 34));
    });
}
