using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>Behind it hangs a balcony that nobody has used for seven years.</summary>
    private void AtLianas(ZoomShot ledge)
    {
        var afar = tower.Part(TowerRoom.Lianas);
        var lianas = ZoomShot(31, tower.Area("lianas", TowerRoom.Lianas.Area), LianasView.Ground);
        lianas.Hides(lianas).Shows(ledge);
        var cut = StepsIn(21, lianas);
        var rope = lianas.Collectable(Rope, LianasView.Coil).Hidden();
        tower.FromAfar(906, 493, width: 407, rope);
        var (left, right) = (lianas.Part(LianasView.Left), lianas.Part(LianasView.Right));
        var middle = lianas.Part(LianasView.Middle);
        cut.Drop(GardenKnife, LianasView.Middle).Says(Line(37)).Sounds(TowerSounds.Cut).Hides(afar).Shows(rope).Plays(2.2f, clip => clip
            .At(0.3f, Sound(TowerSounds.Cut).Play).At(0.6f, Sound(TowerSounds.Leaves).Play).Shift(middle, 0, -760, 0.3f, 1.1f, Ease.InQuad).Vanish(middle, 0.9f, 1.1f)
            .Shift(left, -330, 0, 0.8f, 1.9f, Ease.InOutSine).Shift(right, 330, 0, 0.8f, 1.9f, Ease.InOutSine).Vanish(left, 1.6f, 2).Vanish(right, 1.6f, 2).Appear(rope, 1.2f, 1.6f));
    }
}

/// <summary>Green from top to bottom, and somebody looks through it.</summary>
internal sealed class LianasView() : SmallSet(TowerLight.Garden, centimetre: 4.3f, above: 0, far: 420)
{
    private const float Soil = 84;

    private static readonly LianasView View = new();
    public static Painting Ground { get; } = View.Background("behind-the-lianas");
    public static Painting Coil { get; } = View.Part("liana-rope");
    public static Painting Left { get; } = View.Part("lianas-left");
    public static Painting Right { get; } = View.Part("lianas-right");
    public static Painting Middle { get; } = View.Part("lianas-middle");

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, 1160, 520, 2);

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(c => c.Block(TowerClay.Stone.Lit(-0.1f), new(0, Soil + 12, 0), new(420, 24, 200), 4));
        set.Put(Ledge.Shelf, 0, Soil, -70);
        set.Put(Ledge.Below, 0, Soil, -70);
        set.Shape(c => c.Rod(TowerThings.Bamboo, 2.4f, 1.8f, 0, new(6, Soil - 88, -60), new(6, Soil - 91, -14)));
        set.Apart("liana-rope", TowerFinds.Liana, 6, Soil - 24, -20, scale: 1.6f);
        for (var part = -1; part <= 1; part++)
        {
            var side = part;
            set.Apart(side switch { -1 => "lianas-left", 0 => "lianas-middle", _ => "lianas-right" }, new(c =>
            {
                for (var i = 0; i < 11; i++)
                    using (c.At(side * 100 + i * 9.2f - 46, -224 + i * 7 % 5 * 3, i * 5 % 3 * 8))
                        c.Hang(TowerClay.Liana.Lit((i * 7 + side + 1) % 5 * 0.1f - 0.18f), 268 + i * 29 % 44, 4, i + side * 3);
                for (var i = 0; i < 3; i++)
                    c.Blossom(i % 2 == 0 ? TowerClay.Pink : TowerClay.White, TowerClay.Yellow, new(side * 100 + i * 30 - 30, -70 + i * 71 % 130, 32), 9, 6, i * 13 % 30 - 15);
            }), 0, Soil - 20, 40);
        }
    }
}
