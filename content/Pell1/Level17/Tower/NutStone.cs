/*
 * Lets the player crack nuts in the hollow of a flat stone, and models the close view in which it
 * happens. AtNutStone sets up three drops that must come in order: nuts, cloth, pestle. Each drop
 * plays a clip on hidden parts, and the last one brings out the kernels. Those parts are paintings
 * of the NutStone set, whose Build shapes each of them apart from the background under the name by
 * which the painting asks for it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>A kitchen with one pot and no walls.</summary>
    private void AtNutStone()
    {
        var stone = ZoomShot(35, tower.Area("flat stone", TowerRoom.FlatStone), NutStone.Ground);
        // The order matters for the pictures too: the cloth hides the nuts it falls on, and the
        // pestle's clip moves a cloth that must already lie there.
        var crack = StepsIn(30, stone, inOrder: true);
        stone.Area(NutStone.Cook).Says("Pell_L17_Cook");
        var hollow = stone.Spot("hollow", 330, 190, 600, 430);
        var kernels = stone.Collectable(Kernels, NutStone.Kernels).Hidden();
        var (nuts, cloth) = (stone.Part(NutStone.Nuts).Hidden(), stone.Part(NutStone.Covered).Hidden());
        var pestle = stone.Part(NutStone.Pestle).Hidden();
        // The nuts are set 160 above their place at time 0 and only then shown. They fall until
        // 0.4, bounce up by 26 until 0.52 and lie still from 0.66 on.
        crack.Drop(Nuts, hollow).Says(Line(38)).Sounds(TowerSounds.NutsRoll).Plays(0.8f, clip => clip.Shift(nuts, 0, 160, until: 0).Show(nuts).Shift(nuts, 0, 0, 0, 0.4f, Ease.InQuad).Shift(nuts, 0, 26, 0.4f, 0.52f).Shift(nuts, 0, 0, 0.52f, 0.66f, Ease.InQuad));
        crack.Drop(Cloth, hollow).Says(Line(39)).SaysFirst("Pell_L17_ToCover").Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Shift(cloth, 0, 190, until: 0).Appear(cloth, 0, 0.3f).Shift(cloth, 0, 0, 0, 0.5f, Ease.InOutSine)).Hides(nuts);
        crack.Drop(Pestle, hollow).Says(Line(40)).SaysFirst("Pell_L17_NutsHop").Shows(kernels).Plays(2.6f, clip =>
        {
            // The pivot goes down to a fifth of the height before the blows, so the cloth is
            // squashed towards the stone and not towards its own middle.
            cloth.Object.Box!.MovePivot(new(0.5f, 0.2f));
            clip.Shift(pestle, 0, 150, until: 0).Appear(pestle, 0, 0.15f);
            for (var blow = 0; blow < 3; blow++)
            {
                // The blows land at 0.35, 0.85 and 1.35 seconds. The pestle is up again 0.34 after
                // a blow, at 0.69 for the first, and starts down 0.14 before the next, at 0.71, so
                // the moves never overlap.
                var hit = 0.35f + blow * 0.5f;
                clip.Shift(pestle, 0, 0, hit - 0.14f, hit, Ease.InQuad).Shift(pestle, 0, 150, hit + 0.08f, hit + 0.34f)
                    .At(hit, Sound(TowerSounds.NutCracks).Play).Scale(cloth, new Vector2(1.05f, 0.84f), hit, hit + 0.06f).Scale(cloth, Vector2.One, hit + 0.06f, hit + 0.3f);
            }
            // The last lift ends at 1.69, while the pestle is already fading. The kernels appear
            // at 1.8, in the same moment as the cloth begins to slide off them.
            clip.Vanish(pestle, 1.6f, 1.8f).Show(kernels, 1.8f).Shift(cloth, 420, 20, 1.8f, 2.4f, Ease.InOutSine).Vanish(cloth, 2, 2.4f);
        });
    }
}

/// <summary>A hollow as deep as a soup plate, and the shells of many breakfasts.</summary>
internal sealed class NutStone() : SmallSet(TowerLight.Garden, centimetre: 9, above: 44, far: 210)
{
    /// <summary>
    /// TowerFinds.Kernels uses the same three numbers for its cloth. Change both together, or the
    /// cloth changes colour when it is picked up.
    /// </summary>
    private static readonly Material Shell = new(new(150, 96, 58), Grain.Wood, 0.3f, 0.8f), Blue = new(new(50, 74, 138), Grain.Cloth);

    /// <summary>
    /// Static members are set from top to bottom, so View must stand above the pictures that are
    /// taken from it.
    /// </summary>
    private static readonly NutStone View = new();
    public static Painting Ground { get; } = View.Background("nut-stone");
    public static Painting Cook { get; } = View.Detail("snail-who-cooks", Finds.Snail);
    public static Painting Nuts { get; } = View.Part("nuts-in-the-hollow");
    public static Painting Covered { get; } = View.Part("cloth-over-the-nuts");
    public static Painting Pestle { get; } = View.Part("pestle-on-the-cloth");
    public static Painting Kernels { get; } = View.Part("kernels");

    /// <summary>
    /// The point 1110, 900 lies inside TowerRoom.FlatStone, so the blurred surroundings fit the
    /// place where the player clicked. Move it along with the stone.
    /// </summary>
    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, 1110, 900, 2.4f);

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Shape(c =>
        {
            c.Block(TowerClay.Moss.Lit(-0.5f), new(0, 46, 0), new(330, 20, 330), 3);
            for (var i = 0; i < 44; i++)        // cushions, darker the farther they are
            {
                // Taking the part after the decimal point scatters the cushions evenly, yet in the
                // same way each time. For i = 1 this gives x = 66.3 and z = -21.7; x stays within
                // 130 on both sides, z between -130 and 60.
                var (x, z) = (i * 0.7549f % 1 * 260 - 130, i * 0.5698f % 1 * 190 - 130);
                c.Ball(TowerClay.Moss.Lit(z * 0.002f - 0.26f + i % 3 * 0.05f), new(x, 37, z), new Vector3(17 + i % 4 * 4, 7 + i % 3 * 3, 15 + i % 3 * 4));
            }
        });
        set.Put(TowerThings.FlatStone, 0, 32, 0, -6);
        set.Put(TowerThings.SmallBird(new(250, 204, 90)), -46, 6, -20, 40);
        set.Put(Finds.Snail, 52, 8, -10, -60, scale: 0.7f);
        set.Put(TowerClay.FernBush(12, 36, 3), 66, 32, -46);
        set.Put(TowerClay.FernBush(12, 34, 6), -68, 32, -44);
        set.Apart("nuts-in-the-hollow", new(c =>
        {
            for (var i = 0; i < 7; i++)
            {
                // Six nuts lie on an oval, 60 degrees apart. The seventh gets a distance of 0 and
                // lies 5 higher, on top of the others in the middle.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                var far = i == 6 ? 0 : 9.4f;
                using (c.At(sin * far, i == 6 ? -10 : -5, cos * far * 0.8f, i * 50, 0, i * 37 % 60 - 30))
                {
                    c.Ball(Shell.Lit(i % 3 * 0.08f), default, new Vector3(5.6f, 5, 4.8f));
                    c.Ring(Shell.Lit(-0.3f), default, 5.1f, 0.4f);
                    c.Ball(Shell.Lit(-0.2f), new(5.4f, 0, 0), 0.9f);
                }
            }
        }), 0, 22, 4);
        set.Apart("cloth-over-the-nuts", Cloth(heap: 6.4f), 0, 4, 4, -8);
        set.Apart("pestle-on-the-cloth", StoreClay.Pestle, 2, -2, 8, 0, 0, 12, 1.7f);
        set.Apart("kernels", new(c =>       // between their shells
        {
            using (c.At(0, -1, 0, scale: 1.6f))
                c.Put(TowerFinds.Heap);
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.4f);
                using var half = c.At(sin * 17, -9, cos * 12, i * 50, i % 2 * 30 - 20, i * 37 % 50 - 25);
                c.Turned(Shell.Lit(i % 3 * 0.08f), "M0 0C3.4 0 5 -2 5 -5L0 -5Z", 0.3f);
                // The slightly smaller profile is cut out of the one just turned, which leaves a
                // thin, open half shell. It has to come second.
                c.Turned(Shell.Lit(0.3f), "M0 -1C2.8 -1 4 -2.6 4.2 -6L0 -6Z", 0.2f, cut: true);
            }
        }), 0, 22, 4);
    }

    /// <summary>With yellow flowers, and a brass ring at each corner.</summary>
    /// <param name="heap">How high it lies over what is below it.</param>
    private static Sculpture Cloth(float heap) => new(c =>
    {
        // The shapes in here are a mould: a flat sheet, a heap and the folds. Cover lays the cloth
        // over them, so a higher heap lifts the cloth without any other change.
        c.Cover(new Sculpture(below =>
        {
            below.Block(Blue, new(0, -1, 0), new(70, 3, 52), 1);
            below.Ball(Blue, new(-2, 0, 0), new Vector3(22, heap, 15));
            // Each fold begins at about a third of the way out. For the hem point (-32, -20) it
            // runs from (-10.9, -6.8) at height 5 down to height 1.4 at the hem.
            foreach (var (x, z) in new[] { (-32f, -20f), (-34, 6), (-20, 23), (14, 24), (33, 14), (30, -21) })        // folds, from the heap to the hem
                below.Bend(Blue, 2.6f, 1.4f, 3, new(x * 0.34f, -5, z * 0.34f), new(x * 0.7f, -2.8f, z * 0.6f), new(x, -1.4f, z));
        }), Blue, Blue.Lit(-0.1f), foot: 0.6f, folds: 0.6f, thick: 1.2f);
        // Skin looks for the surface above each x and z, so the flowers follow the heap whatever
        // its height. The cloth must therefore be there first.
        foreach (var (x, z) in new[] { (-24f, -13f), (-8, -19), (12, -14), (25, -7), (-27, 13), (-12, 3), (5, 9), (22, 16), (-6, 19) })
            c.Blossom(StoreClay.Gold, StoreClay.Gold, c.Skin(new(x, 0, z), new(0, -1, 0)), 2.2f, 5, nod: -90);
        foreach (var (x, z) in new[] { (-32f, -23f), (32, -23), (-32, 23), (32, 23) })
            using (c.At(x, -3, z))
                c.Hoop(Makings.Brass, -1.4f, 2.2f, 0.7f);
    });
}
