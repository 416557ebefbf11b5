/*
 * Runs the close-up of the laid table, where a click lifts the middle dome and leaves a steak to
 * be collected, while the domes at either side only give a remark. DinnerDomes models the table
 * and its plates, and keeps the steak and the middle dome as parts of their own so that they can
 * come and go. Cover is the common shape: the side domes use it plain, and DirectorsCover lays a
 * gold fish on it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtDinner(Place way)
    {
        var dinner = ZoomShot(24, way.Area("Director's dinner", 124, 624, 330, 290), DinnerDomes.Ground);
        var lift = StepsIn(23, dinner);
        foreach (var side in DinnerDomes.Others)
            dinner.Area($"dome at {side.Left}", side).Says("Pell_L4_Domes");
        // Hidden at first, so that it can't be taken through the closed dome; the clip shows it
        // while the dome vanishes from over it.
        var steak = dinner.Collectable(Steak, DinnerDomes.Steak).Hidden();
        var (dome, domeInRoom) = (dinner.Part(DinnerDomes.Dome), lounge.Part(AquariumLounge.Dome));
        // The lounge has its own picture of the dome, which must go as well, or the wide view
        // would still show the dinner covered.
        lift.Click(dome).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(steak).Vanish(dome)).Hides(domeInRoom);
    }
}

/// <summary>Silver domes. The one with the fish on it is for the Director.</summary>
internal sealed class DinnerDomes() : SmallSet(HotelLight.Lounge, centimetre: 13, above: 22, far: 140)
{
    private const float Table = 15;

    private static readonly Material Silver = new(new(176, 186, 200), Grain.None, 1, 0, 0.9f), Linen = Cloth(new(196, 204, 216));
    private static readonly DinnerDomes View = new();
    public static Painting Ground { get; } = View.Background("domes");
    public static Painting Steak { get; } = View.Part("domes-steak");
    public static Painting Dome { get; } = View.Part("domes-dome");

    /// <summary>Other people's dinners.</summary>
    public static readonly SKRectI[] Others = [SKRectI.Create(0, 300, 330, 330), SKRectI.Create(930, 300, 330, 330)];

    protected override void Behind(Painter p) => p.Blurred(AquariumLounge.Ground, -420, -900, 2.4f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Linen, new(0, Table + 2, 0), new(118, 4, 52), 1.8f);
            // Seventeen folds hang along the front edge. A remainder keeps its sign in C#, so odd
            // folds are shaded by -0.05 on the left and by 0.05 on the right, and even ones stay
            // plain.
            for (var i = -8; i <= 8; i++)
                c.Rod(Linen.Lit(i % 2 * 0.05f), 4.4f, 5.4f, 0, new(i * 7, Table + 5, 23), new(i * 7.2f, Table + 34, 25));
        });
        foreach (var (x, z, turn) in new[] { (-36f, -4f, 20f), (37, -6, -30) })
        {
            set.Put(Plate, x, Table, z);
            set.Put(Cover, x, Table - 2, z, turn, scale: 0.92f);
        }
        set.Shape(c =>
        {
            using var place = c.At(-17, Table, -18);
            Flower(c);
        });
        set.Put(Finds.Salt, 19, Table, -17, turn: 20, scale: 0.6f);
        set.Put(Plate, 0, Table, 4, scale: 1.16f);
        set.Put(Finds.Cutlery, 22, Table - 0.6f, 16, nod: -90, roll: 8, scale: 0.8f);
        set.Shape(c =>                                                           // parsley, and half a lemon
        {
            for (var i = 0; i < 7; i++)
                c.Leaf(Green.Lit(i % 3 * 0.06f), new(10, Table - 2, 4), 5, i * 51, 66, 0);
            c.Ball(Glaze(new(236, 200, 70)), new(9, Table - 3.4f, 9), new Vector3(2.6f, 2, 2.6f));
        });
        set.Apart("domes-steak", HotelItems.Steak.Sculpture!, -2, Table - 1, 4, nod: -24, scale: 1.1f);
        // Scaled by 1.16 like the plate under it: the dome's radius of 14.6 becomes 16.9 and stays
        // inside the plate's 20.4.
        set.Apart("domes-dome", DirectorsCover, 0, Table - 2, 4, scale: 1.16f);
    }

    internal static Sculpture Cover { get; } = new(c =>
    {
        c.Turned(Silver, "M0 0L14.6 0L14.6 -1.4L13.8 -2C13.6 -10 8 -15 0 -15.4Z", 0.4f);
        c.Hoop(Silver.Lit(-0.2f), -2.6f, 13.9f, 0.4f);
        c.Hoop(HotelMaterials.Gold, -10.8f, 10.7f, 0.4f);
        c.Turned(HotelMaterials.Gold, "M0 -14.6L3.4 -14.6L2.4 -16L0 -16.2Z", 0.3f);
        c.Ring(HotelMaterials.Gold, new(0, -18.2f, 0), 2.5f, 0.6f);
    });

    /// <summary>A daisy in a small vase.</summary>
    private static void Flower(Clay c)
    {
        c.Turned(Glaze(new(214, 126, 84)), "M0 0L2.6 0C5.4 -3 4.6 -6.4 1.6 -8.6L2.2 -10.6L0 -10.6Z", 0.3f);
        c.Bend(Green, 0.4f, 0.4f, 0, new(0, -9, 0), new(1, -14, 0), new(0.4f, -19, 0.6f));
        foreach (var side in new[] { -1, 1 })
            c.Leaf(Green, new(0.8f, -12, 0), 5, side * 80, 34, 0);
        // Nine petals, 40 degrees apart, close the circle.
        for (var i = 0; i < 9; i++)
            using (c.At(0.4f, -19.4f, 1, roll: i * 40))
                c.Ball(White, new(0, -2.5f, 0), new Vector3(0.9f, 1.9f, 0.5f));
        c.Ball(Glaze(new(236, 186, 70)), new(0.4f, -19.4f, 1.4f), new Vector3(1.4f, 1.4f, 0.8f));
    }

    internal static Sculpture DirectorsCover { get; } = new(c =>
    {
        c.Put(Cover);
        // Twelve drops of gold, from -27 to 32.4 degrees round the dome. Up to i = 2 their height
        // follows a curve that is greatest at i = -2 (2.68) and thins to 0.76; from i = 3 it grows
        // from 0.75 to 3 and makes the tail. The turn has to come before the step of 13.2
        // outwards, or the drops would pile up in one place.
        for (var i = -5; i <= 6; i++)                                        // a fish that follows the silver
            using (c.At(0, -5.4f, 0, i * 5.4f))
            using (c.At(0, 0, 13.2f, nod: -16))
                c.Ball(HotelMaterials.Gold, default, new Vector3(1.5f, i < 3 ? 2.7f - (i + 1.6f) * (i + 1.6f) * 0.15f : (i - 2) * 0.75f, 0.9f), i == -5 ? 0 : 0.5f);
        // The eye sits at the body's height, between the drops for i = -4 and i = -3.
        using (c.At(0, -5.4f, 0, -19))
            c.Ball(Makings.Dark, new(0, -0.8f, 14.1f), 0.4f);
    });

    internal static readonly Sculpture Plate = new(c =>
        c.Turned(Silver.Lit(-0.1f), "M0 0L10 0L17.6 -1.6L17.6 -2.4L10.4 -1L0 -1Z", 0.3f));
}
