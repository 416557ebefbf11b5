using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void MendTheBlanket()
    {
        var mend = Container(2, TornBlanket, BlanketTable.Ground);
        var sew = StepsIn(16, mend, inOrder: true);
        var (spread, tear) = (mend.Part(BlanketTable.Spread), mend.Part(BlanketTable.Tear));
        var seam = BlanketTable.Seam.Select(part => mend.Part(part).Hidden()).ToList();
        var needle = mend.Part(BlanketTable.Needle).Hidden();
        var mended = mend.Collectable(Blanket, BlanketTable.Mended).Hidden();
        sew.Drop(Needle, BlanketTable.Tear.Area).Says(Line(25)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Appear(needle));
        sew.Drop(Wool, BlanketTable.Tear.Area).Says(Line(26)).SaysFirst(Line(70)).Sounds(HouseSounds.Cloth).Plays(3.2f, clip =>
        {
            foreach (var (i, part) in seam.Index())
                clip.Shift(needle, 34 * (i + 1), -60 * (i + 1), i * 0.5f, i * 0.5f + 0.4f).Appear(part, i * 0.5f + 0.2f, i * 0.5f + 0.4f).At(i * 0.5f, Sound(HouseSounds.Cloth).Play);
            clip.Vanish(needle, 2, 2.2f).Appear(mended, 2.5f, 2.9f);
            foreach (var thing in (Thing[])[spread, tear, .. seam])
                clip.Vanish(thing, 2.6f, 3);
        }).Shows(Empties(TornBlanket, mended)).Completed.Says("Pell_L18_WoolLeft");
    }
}

/// <summary>Brown, thick, and as large as a small room. It has a tear, and a label.</summary>
internal sealed class BlanketTable : ZooTable
{
    private const float Cloth = Top - 3;

    private static readonly Vector3[] Way = [new(-17, Cloth - 1, -15), new(-10, Cloth - 1, -7), new(-14, Cloth - 1, 1), new(-5, Cloth - 1, 8), new(-8, Cloth - 1, 17)];

    private static readonly BlanketTable View = new();
    public static Painting Ground { get; } = View.Background("blanket-on-the-table");
    public static Painting Tear { get; } = View.Part("tear-in-the-blanket");
    public static Painting Spread { get; } = View.Part("torn-blanket-spread");
    public static Painting Needle { get; } = View.Part("needle-in-the-blanket");
    public static Painting[] Seam { get; } = [View.Part("thick-seam-0"), View.Part("thick-seam-1"), View.Part("thick-seam-2"), View.Part("thick-seam-3")];
    public static Painting Mended { get; } = View.Part("mended-blanket");

    protected override void Behind(Painter p) => p.BlurredAround(SquareRoom.Ground, 960, 620);

    protected override void Lay(Set set)
    {
        set.Apart("torn-blanket-spread", new(c =>
        {
            c.Block(SquareThings.Brown, new(0, Cloth + 2, 3), new(74, 5, 44), 2.4f);
            for (var i = 0; i < 28; i++)        // woven in squares, with the stripes that it has when it is folded, and a fringe
                if (i % 2 == i / 7 % 2)
                    c.Block(SquareThings.Brown.Lit(-0.2f), new(i % 7 * 7 - 21, Cloth - 0.3f, i / 7 * 10 - 12), new(7, 0.8f, 10), 0.2f);
            foreach (var side in AnimalParts.Sides)
                foreach (var (x, wide, wool) in new[] { (28f, 3f, SquareThings.Amber), (32, 2, SquareThings.Cream) })
                    c.Block(wool, new(side * x, Cloth - 0.3f, 3), new(wide, 0.8f, 42), 0.2f);
            for (var i = 0; i < 38; i++)
                c.Rod(SquareThings.Amber.Lit(0.1f), 0.5f, 0.35f, 0, new(i * 1.95f - 36, Cloth + 2, 25), new(i * 1.95f - 35.6f, Cloth + 4, 28.4f));
            // Whose it is.
            using var label = c.At(21, Cloth - 2.6f, 11, 8, -82);
            c.Block(Makings.Paper, default, new(24, 15, 0.8f), 0.6f);
            c.Raise(Makings.Dark, "GORILLA", new(0, -3, 0.5f), 3.6f);
            c.Raise(Makings.Glaze(new(206, 78, 78)), "TOMORROW", new(0, 3, 0.5f), 3.2f);
        }), 0, 0, 0);
        set.Apart("tear-in-the-blanket", new(c =>
        {
            for (var i = 0; i <= 28; i++)
            {
                var wide = 0.4f + 2.3f * MathF.Sin(i / 28f * MathF.PI);
                c.Ball(new(SquareThings.Brown.Color.Lit(-0.8f), Grain.None) { IsMatt = true }, Elephant.On(Way, i / 7f).At with { Y = Cloth }, new Vector3(wide, 0.8f, wide), i == 0 ? 0 : 0.2f);          // a hole, not a thing
            }
            for (var i = 0; i < 18; i++)
            {
                var (on, way) = Elephant.On(Way, i / 18f * 4);
                var at = on with { Y = Cloth };
                var side = i % 2 * 2 - 1;
                c.Bend(SquareThings.Brown.Lit(0.24f), 0.3f, 0.2f, 0, at + new Vector3(side * 3.4f, -0.5f, 0), at + new Vector3(side * 2.4f, -0.9f, 0.3f), at + new Vector3(side * (0.9f + i % 3 * 0.4f), -0.8f, way.Z * 0.6f));
            }
        }), 0, 0, 0);
        set.Apart("needle-in-the-blanket", new(c =>
        {
            using (c.At(-20, Cloth - 1, -13, 20, 20, 56, 1.2f))
                c.Put(SquareThings.Needle);
        }), 0, 0, 0);
        for (var part = 0; part < 4; part++)
        {
            var (from, to) = (Way[part], Way[part + 1]);
            set.Apart($"thick-seam-{part}", new(c =>
            {
                c.Rod(SquareThings.Brown.Lit(-0.14f), 3.6f, 3.6f, 0, from, to);
                for (var i = 0; i < 3; i++)
                {
                    var at = Vector3.Lerp(from, to, (i + 0.5f) / 3);
                    c.Bend(SquareThings.Amber, 1, 1, 0, at + new Vector3(-6, -0.4f, -1), at + new Vector3(0, -4.6f, 0), at + new Vector3(6, -0.4f, 1));
                }
            }), 0, 0, 0);
        }
        set.Apart("mended-blanket", SquareThings.Blanket, 0, Top, 4, -8, scale: 1.5f);
    }
}
