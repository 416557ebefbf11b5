using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtSealedLocker()
    {
        var locker = ZoomShot(33, Private(cabin, "sealed locker", 26, 100, 424, 626, 206, 164), SealedLocker.Ground);
        var split = StepsIn(33, locker);
        var nailed = cabin.Part(CabinRoom.BoardsOnTheLocker);
        var laptop = locker.Collectable(Laptop, SealedLocker.Laptop).Hidden();
        laptop.Taken.Calls(script.CuboardOnCompleted);
        var boards = locker.Part(SealedLocker.Boards);
        split.Drop(FireAxe, SealedLocker.Boards).Says(Line(36)).Sounds(ShipSounds.BoardsSplit)
            .Plays(0.9f, clip => clip.Show(laptop).Vanish(boards, 0.3f))
            .Hides(nailed).Started.Calls(script.Axedargcompleted);
    }
}

/// <summary>Nailed shut by somebody thorough. Inside is a laptop with a dent.</summary>
internal sealed class SealedLocker() : SmallSet(ShipLight.Cabin, centimetre: 14, above: 6, far: 150)
{
    private static readonly SealedLocker View = new();
    public static Painting Ground { get; } = View.Background("locker");
    public static Painting Laptop { get; } = View.Part("locker-laptop");
    public static Painting Boards { get; } = View.Part("locker-boards");

    protected override void Build(Set set)
    {
        var wood = Material.Mahogany.Lit(0.05f) with { Carved = 1 };
        set.Shape(c => c.WallCase(wood, wood.Lit(-0.3f), 0, 0, 80, 52, 28, 5));
        set.Put(Finds.Books, -27, 26, -14, turn: 16);
        set.Put(Finds.Mug, 29, 26, -12, turn: -30);
        set.Apart("locker-laptop", ShipThings.Laptop.Sculpture!, -1, 26, -9, turn: 8, scale: 1.35f);
        set.Apart("locker-boards", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(wood, new(side * 21.4f, 0, 0), new(42, 66, 4), 1.4f);
                c.Block(wood.Lit(-0.26f), new(side * 21.4f, 0, 1.3f), new(33, 54, 1.8f), 0.7f);
                c.Block(wood.Lit(0.1f), new(side * 21.4f, 0, 1.6f), new(29, 50, 2.4f), 1);
                c.Ball(Material.Brass, new(side * 4, 2, 4), 1.7f);
            }
            foreach (var (y, roll) in new[] { (-17f, -7f), (1, 5), (18, -4) })
                using (c.At(0, y, 5.4f, roll: roll))
                {
                    c.Block(Material.Oak.Lit(0.08f) with { Carved = 1 }, default, new(94, 7.6f, 2.4f), 0.8f);
                    foreach (var x in new[] { -37f, -31, 31, 37 })
                        c.Screw(x, x % 2 * 0.8f, 1.3f, 0.9f);
                }
            using (c.At(18, 4, 7, 0, 0, 8, 0.7f))          // whoever was so thorough has hit his thumb
                c.Put(Finds.Plaster);
            foreach (var (x, bent) in new[] { (-16f, 3f), (-5, 2.4f) })
                c.Bend(Material.Steel, 0.5f, 0.4f, 0, new(x, -15.4f, 6), new(x, -15.6f, 9), new(x + bent, -17, 10.4f));
        }), 0, 0, 3);
    }
}
