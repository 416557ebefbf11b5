/*
 * Runs the cooking at the cauldron and models the close-up it is played in. The scene method opens
 * the close-up, takes four ingredients in a fixed order and then the ladle, which fills two bowls
 * and brings out a staff. The view class builds the set once per named piece, and the method
 * hides, shows and moves those pieces. The two halves meet in the painting names and in the order
 * of the courses, so a change to either has to be made in both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Mushrooms, dumplings, nettles, herbs. Then they eat.</summary>
    private void AtPot(Thing spot, Thing fed)
    {
        var pot = ZoomShot(16, spot, PotNear.Ground).Refuses("Pell_L23_NotLoose", Flour, Milk);
        var cook = StepsIn(2, pot, inOrder: true);
        var courses = new List<Thing>();
        var (served, staff) = (pot.Part(PotNear.Served).Hidden(), pot.Collectable(Staff, PotNear.Staff).Hidden());
        // The index ties each item to its painting in PotNear.Course, so both lists need the same
        // order: Dumplings has index 1 and uncovers "dumplings-in-the-pot". The spoken line is
        // written out because the numbers are not consecutive.
        foreach (var (i, (item, line)) in new[] { (Mushrooms, 20), (Dumplings, 22), (Nettles, 23), (Herbs, 24) }.Index())
        {
            var inPot = pot.Part(PotNear.Course[i]).Hidden();
            courses.Add(inPot);
            cook.Drop(item, PotNear.Soup).Says(Line(line)).Sounds(ClearingSounds.IntoTheSoup)
                .Plays(1, clip => clip.Appear(inPot, 0, 0.2f).Shift(inPot, 0, 240, 0, 0).Shift(inPot, 0, -12, 0.1f, 0.5f, Ease.InQuad).Shift(inPot, 0, 0, 0.5f, 0.8f));
        }
        // Has to follow the loop, since the spread takes the courses that are in the list at this
        // moment.
        clearing.FromAfar(SkiaSharp.SKRectI.Create(750, 578, 401, 128), [.. courses]);
        // The bowls fade in from 0.3 to 0.8 and the staff only from 0.9, so the meal is seen
        // before the staff.
        cook.Drop(Ladle, PotNear.Soup).Says(Line(25)).Sounds(ClearingSounds.IntoTheSoup).Plays(1.4f, clip => clip.Appear(served, 0.3f, 0.8f).Appear(staff, 0.9f, 1.3f)).Shows(staff, fed).Started.Says(Line(26));
    }
}

/// <summary>A guest cooks, the host counts.</summary>
internal sealed class PotNear() : ClearingView(900, 620, centimetre: 6.5f, above: 25, far: 290, nearer: 1.7f)
{
    private const float Soil = 74, Size = 1.1f;

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above the paintings that are
    /// made through it.
    /// </summary>
    private static readonly PotNear View = new();
    public static Painting Ground { get; } = View.Background("pot-near");
    public static Painting Soup { get; } = View.Detail("soup");
    public static IReadOnlyList<Painting> Course { get; } = [.. new[] { "mushrooms", "dumplings", "nettles", "herbs" }.Select(what => View.Part($"{what}-in-the-pot"))];
    public static Painting Served { get; } = View.Part("two-bowls-are-full");
    public static Painting Staff { get; } = View.Part("second-staff");

    protected override void Build(Set set)
    {
        Meadow(set, Soil, 330, 220, 80, 8);
        set.Put(ClearingClay.Log, 70, Soil, -56, 10);
        set.Put(ClearingClay.IloSits, 66, Soil + 3, -48, -24, scale: 0.96f);
        set.Put(ClearingClay.Embers, -16, Soil, 6, scale: 0.9f);
        set.Put(ClearingClay.Cauldron, -16, Soil - 8, 4, 10, scale: Size);
        // The cauldron stands at Soil - 8 and is scaled by Size, so the height of its broth is
        // scaled too before it is added. Soup and courses hang on this value and follow when the
        // cauldron is moved up or down.
        const float soup = Soil - 8 + ClearingClay.Broth * Size;
        set.Named("soup", new(c => c.Ball(ClearingClay.Soup, default, new Vector3(26.4f, 1.5f, 26.4f))), -16, soup - 0.4f, 4, scale: Size);
        set.Put(ClearingClay.Stump, -88, Soil, 10, scale: 0.84f);
        set.Put(ClearingFinds.WoodenBowl, -98, Soil - 25, -6, scale: 1.1f);
        set.Put(ClearingFinds.WoodenBowl, -74, Soil - 25, 16, scale: 1.1f);
        Apart("mushrooms-in-the-pot", c =>
        {
            var gold = new Material(new(240, 176, 62), Grain.None, 1, 0, 0.2f);
            for (var i = 0; i < 9; i++)
            {
                var at = On(i, 9, 0.4f);
                c.Ball(gold.Lit(i % 3 * 0.06f), at, new Vector3(3.8f, 1.4f, 3.2f));
                c.Rod(gold.Lit(0.1f), 1.3f, 0.9f, 0.8f, at, at + new Vector3(2, -0.6f, 5));
            }
        });
        Apart("dumplings-in-the-pot", c =>
        {
            // The factor 0.86 draws the dumplings in towards the middle: the outermost lies about
            // 15.9 from it instead of 18.4.
            for (var i = 0; i < 7; i++)
                c.Ball(new(new(242, 222, 176), Grain.Stone, 1, 0.3f), On(i, 7, 1.7f) * new Vector3(0.86f, 1, 0.86f) - new Vector3(0, 1, 0), new Vector3(4.6f, 3.6f, 4.4f));
        });
        Apart("nettles-in-the-pot", c =>
        {
            for (var i = 0; i < 11; i++)
                using (c.At(On(i, 11, 2.9f).X, -1.6f, On(i, 11, 2.9f).Z, i * 47, -84))
                    c.Cut(ClearingClay.Leafy.Of(new(74, 138, 66)).Lit(i % 3 * 0.08f), "M0 5L-2 3.4L-1.6 2L-3 1L-2.2 -0.6L-3 -2L-1 -4L0 -6L1 -4L3 -2L2.2 -0.6L3 1L1.6 2L2 3.4Z", 0.7f, 0.2f);
        });
        Apart("herbs-in-the-pot", c =>
        {
            // Heights run through 2.4, 3.4 and 4.4 above the common level, so the herbs lie over
            // the other courses; y grows downwards, hence the minus.
            for (var i = 0; i < 26; i++)
                c.Ball(new Material(new(176, 206, 150), Grain.None, 1, 0, 0.1f).Lit(i % 4 * 0.05f), On(i, 26, 0.9f) - new Vector3(0, 2.4f + i % 3, 0), new Vector3(1.4f, 0.6f, 0.9f));
        });
        set.Apart("two-bowls-are-full", new(c =>
        {
            // These are the places of the two wooden bowls put down above; move a bowl and its
            // filling has to move with it.
            foreach (var (x, y, z) in new[] { (-98f, -25f, -6f), (-74, -25, 16) })
            {
                c.Ball(ClearingClay.Soup, new(x, Soil + y - 10.4f, z), new Vector3(13.4f, 1.3f, 13.4f));
                c.Ball(new(new(242, 222, 176), Grain.Stone, 1, 0.3f), new(x - 3, Soil + y - 12, z + 2), new Vector3(4, 3, 4));
                c.Ball(new(new(240, 176, 62), Grain.None, 1, 0, 0.2f), new(x + 5, Soil + y - 11.6f, z + 3), new Vector3(3, 1.4f, 3));
                c.Leaf(Green, new(x + 1, Soil + y - 12, z - 4), 6, 0, -80);
            }
        }), 0, 0, 0);
        set.Apart("second-staff", ClearingFinds.Staff, -70, Soil + 2, -34, 0, 0, -9, 1.04f);

        // Gives each course the place and scale of the cauldron, so the shapes can be modelled
        // around zero.
        void Apart(string name, Action<Clay> shape) => set.Apart(name, new(shape), -16, soup - 1.4f, 4, scale: Size);

        // Spreads count pieces evenly over a disc: each turns 2.4 radians further, and the square
        // root keeps the rim from looking thinner than the middle. With 9 pieces the first lies
        // 4.9 from the centre and the last 18.6; below 19 as long as i is less than count. A
        // different from turns the whole pattern, so the courses don't sit on top of each other.
        static Vector3 On(int i, int count, float from)
        {
            var (sin, cos) = MathF.SinCos(from + i * 2.4f);
            var away = 19 * MathF.Sqrt((i + 0.6f) / count);
            return new(sin * away, 0, cos * away);
        }
    }
}
