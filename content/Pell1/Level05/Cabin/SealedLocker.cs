using BrindleCove.Content.Kit;
using SkiaSharp;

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
internal sealed class SealedLocker() : CloseUp(ShipLight.Cabin)
{
    private static readonly SealedLocker View = new();
    public static Painting Ground { get; } = View.Background("locker");
    public static Painting Laptop { get; } = View.Part("locker-laptop");
    public static Painting Boards { get; } = View.Part("locker-boards");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.OpenCabinetGround(Whole, Material.Mahogany, 160));
        s.Apart("locker-laptop", p => p.Put(ShipThings.Laptop, 630, 690, 400));
        s.Apart("locker-boards", p =>
        {
            var wood = Material.Mahogany.Lit(0.05f);
            p.Fill(new SKRect(610, -20, 650, 900), wood.Color.Lit(-0.6f));      // nothing is seen between the leaves
            foreach (var leaf in new[] { new SKRect(40, -20, 626, 900), new SKRect(634, -20, 1220, 900) })
            {
                p.Form(leaf, wood, 6, upright: true);
                p.Panel(leaf.Shrink(64, 80), wood.Lit(0.06f), 18, upright: true);
            }
            foreach (var (y, turn) in new[] { (210f, -8f), (440, 7), (660, -5) })
                using (p.At(630, y, turn))
                {
                    p.Form(Paths.Rect(-640, -52, 1280, 104), Material.Oak.Lit(0.08f), 5);
                    foreach (var x in new[] { -520f, -440, 440, 520 })
                        p.Rivet(x, -12 + x % 7 * 4, 13, Material.Steel);
                }
        });
    }
}
