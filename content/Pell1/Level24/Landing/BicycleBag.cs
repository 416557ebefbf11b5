using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>It waits outside, and it never asks.</summary>
    private void AtBicycle()
    {
        landing.Part(LandingRoom.LampOff);
        landing.Area(LandingRoom.Bicycle).Says("Pell_L24_Landing_Bicycle").Refuses("Pell_L24_Landing_Oil", Oil).Sounds(LandingSounds.RatBell);
        var bag = ZoomShot(3, landing.Area("bicycle bag", LandingRoom.Bicycle.Area), BicycleBagView.Ground);
        bag.Area(BicycleBagView.Letter).Says("Pell_L24_Landing_Letter").Sounds(HouseSounds.Paper);
        bag.Area(BicycleBagView.Apple).Says("Pell_L24_Landing_Apple");
        bag.Area(BicycleBagView.Bell).Says("Pell_L24_Landing_Bell").Sounds(LandingSounds.RatBell);
        foreach (var (i, (what, at)) in BicycleBagView.Luggage.Index())
            bag.Area(what, at).Says($"Pell_L24_Bag_{i}");
        bag.Collectable(Oil, BicycleBagView.Oil);
    }
}

/// <summary>Dorric's bag, its flap thrown back. Where others carry maps he has a spare bell and a letter that says sorry.</summary>
internal sealed class BicycleBagView() : LandingView(900, 720, centimetre: 16, above: 12, far: 170)
{
    private static readonly BicycleBagView View = new();
    public static Painting Ground { get; } = View.Background("bicycle-bag");
    public static Painting Oil { get; } = View.Part("oil-in-the-bag");
    public static Painting Bell { get; } = View.Detail("spare-bell");
    public static Painting Letter { get; } = View.Detail("letter-in-the-bag");
    public static Painting Apple { get; } = View.Detail("apple-in-the-bag");

    /// <summary>What else he takes along, before the bell and beside it.</summary>
    public static readonly (string Name, SKRectI At)[] Luggage =
        [("winged letter", SKRectI.Create(310, 370, 270, 100)), ("goggles in the bag", SKRectI.Create(576, 450, 110, 160)), ("apple", SKRectI.Create(190, 475, 140, 160))];

    protected override void Build(Set set)
    {
        const float foot = 22;
        set.Shape(c =>
        {
            c.NearBlock(Hide.Lit(-0.24f), new(0, foot - 20, -14), new(62, 42, 3), 2);        // back, and its flap
            c.NearBlock(Hide, new(0, foot - 43, -19), new(64, 24, 3), 2);
            foreach (var side in AnimalParts.Sides)
                c.NearBlock(Hide.Lit(-0.14f), new(side * 30, foot - 14, -2), new(4, 30, 26), 1.6f);
            c.NearBlock(Hide, new(0, foot - 3, 10), new(66, 18, 4), 2);
            c.NearBlock(Hide.Lit(-0.4f), new(0, foot - 9, -2), new(58, 2, 24), 0.6f);
            c.Stitches(Glaze(Straw), 24, new(-31, foot - 9, 12.4f), new(31, foot - 9, 12.4f), 0.24f);
            c.Raise(Brass, "D.", new(0, foot - 0.6f, 12.2f), 7, 0.8f);
            foreach (var x in new[] { -20f, 20 })
                c.NearBlock(Hide.Lit(-0.36f), new(x, foot - 42, -16.6f), new(5, 22, 1.4f), 0.5f);
            c.Rod(DorricsBicycle.Frame, 2.4f, 2.4f, 0, new(-60, foot + 18, -8), new(60, foot + 13, -8));
            c.Rod(Steel, 1, 1, 0, new(-44, foot + 11, 0), new(44, foot + 11, 0));
        });
        set.Named("letter-in-the-bag", Finds.Envelope, -11, foot - 10, -9, 0, -8, -6, 0.9f);
        set.Put(Finds.Goggles, 4, foot - 10, -9, 10, scale: 0.9f);
        set.Named("spare-bell", SpareBell, -10, foot - 10, 4, -62, scale: 1.5f);
        set.Named("apple-in-the-bag", Finds.Apple, -23, foot - 10, 3, scale: 0.7f);
        set.Apart("oil-in-the-bag", LandingFinds.Oil, 17, foot - 10, 0, -8, scale: 1.25f);
    }

    /// <summary>As on the handlebar. From near he has eyes, and whiskers.</summary>
    private static Sculpture SpareBell { get; } = new(c =>
    {
        c.Put(DorricsBicycle.RatBell);
        c.Ball(Makings.Dark, new(6.5f, -1.6f, 0), 1.1f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(White, new(3.3f, -3.9f, side * 1.5f), 1.1f);
            c.Ball(Makings.Dark, new(4.1f, -4.1f, side * 1.4f), 0.6f);
            c.Ball(Glaze(Pink), new(-0.4f, -5.6f, side * 2.6f), new System.Numerics.Vector3(0.6f, 1.2f, 1.1f));
            foreach (var lift in new[] { -0.9f, 0.2f })
                c.Rod(Makings.Dark, 0.12f, 0.08f, 0, new(5.6f, -1.8f, side * 0.8f), new(5.2f, -1.8f + lift, side * 4));
        }
    });
}
