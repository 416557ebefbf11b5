/*
 * Makes one still picture of crates standing in the street behind the zoo, with her on the
 * telephone in front. Ground asks View for the picture, and Light, Build and Air supply its lamps,
 * models and haze. Nothing is set apart for a clip, so all figures belong to that one painting.
 * The wall is borrowed from NightStreet, and the crate's position is shared by its passenger, its
 * lamp and its glow.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Behind her back the zoo is moved out. The largest crate has a night light, and somebody who looks over its edge.</summary>
internal sealed class CratesRollOut() : WideSet(centimetre: 2.6f, above: 4, far: 1000)
{
    /// <summary>
    /// CrateX and CrateZ move the large crate and the one who looks out of it; the lamp and the
    /// glow follow only CrateX.
    /// </summary>
    private const float Street = 86, CrateX = 88, CrateZ = 70;

    private static readonly Material Flag = new(new(84, 88, 138), Grain.Stone, 1, 0.5f, 0.5f) { IsMatt = true };

    /// <summary>Somebody at home has to hear it first.</summary>
    private static readonly Sculpture Calls = Puppets.Velmira.In(Pose.Walking with
    {
        LeftHand = new(-22, -143, 9), LeftGrip = 0.7f, RightHand = new(24, -112, 22), RightGrip = 0, Tilt = -4, Nod = -3, Face = Feeling.Glad,
    }, (c, _) =>
    {
        // The telephone is placed in her own space beside the raised left hand, so a change to
        // LeftHand needs the same change here.
        using var telephone = c.At(-17.4f, -153, 7, -60, 0, 10);
        c.Block(Makings.Glaze(new(66, 58, 88)), default, new(8, 16, 1.8f), 0.8f);
    });

    /// <summary>His night light stands on the edge before him.</summary>
    private static readonly Sculpture OverTheEdge = Gorilla.In(new(new(Look: new(0, 0.5f), Brows: 0.2f, Smile: 1), new(-30, -40, 46), new(30, -40, 46), Nod: 12, Tilt: 5), c =>
    {
        // The light is measured from his own body, ahead of both hands, and is scaled and turned
        // with him. Its glowing ball reaches from -1.4 to -12.6, so its ends sink into the brass
        // foot and cap and leave no gap.
        using var place = c.At(0, -51.4f, 86, 0, 0, 0, 1.5f);
        c.Turned(Material.Brass, "M0 0L5 0L4 -2L0 -2Z", 0.3f);
        c.Ball(new(new(255, 216, 140), Grain.None) { Glow = 0.8f }, new(0, -7, 0), new Vector3(5, 5.6f, 5));
        c.Turned(Material.Brass, "M0 -11.4L4 -11.4L1.6 -14L0 -14.2Z", 0.3f);
        c.Ring(Material.Brass, new(0, -16, 0), 2, 0.5f);
    });

    /// <summary>
    /// Stands below the materials and figures that Build uses and above Ground, which needs it at
    /// once.
    /// </summary>
    private static readonly CratesRollOut View = new();
    public static Painting Ground { get; } = View.Background("crates-roll-out");

    protected override Finish Finish { get; } = new(new SKColor(22, 26, 86), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(100, 108, 168), new(80, 86, 142));
        s.Lamp(-2600, -1800, 2300, new(150, 176, 255), 0.45f, reach: 20000, size: 300);
        // The warm lamp is set by pixels: 960 + 88 * 2.6 is about 1189, in line with the crate.
        // The 2.6 is the scale passed to the base class.
        s.Lamp(960 + CrateX * 2.6f, 500, 420, new(255, 202, 116), 1.6f, reach: 520, size: 60);
        s.Lamp(760, 360, 1180, new(255, 206, 140), 0.9f, reach: 460, size: 90);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(18, 22, 64), new(44, 46, 108), new(82, 70, 138));
            p.Stars(new SKRect(0, 0, 1920, 460), 110, p.Dice(Whole));
            p.Moon(1660, 150, 50, new(196, 210, 255));
            p.Crowns(0, 1920, 560, 260, new(32, 38, 84), p.Dice(Whole));
            Lit(p, Whole, 0.8f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 46;
        // A dark bed whose top lies 3 below the paving.
        set.Shape(c => c.Block(Flag.Lit(-0.5f), new(0, Street + 6, -100), new(2400, 6, 1240), 1));
        set.Stones(Flag, 0, Street, 160, 1700, 700, 40);
        // ZooWall stands on a street at 160, so it is moved by 86 - 160, or -74, to stand on this
        // one. The second copy is 618 further right, while a wall is 620 wide, so they overlap by
        // 2; it also lies 2 deeper, which keeps their fronts from falling together.
        set.Shape(c =>
        {
            using (c.At(200, Street - 160, -190))
                NightStreet.ZooWall(c);
            using (c.At(818, Street - 160, -192))
                NightStreet.ZooWall(c);
        });
        set.Put(GoodsClay.CrateOnItsWay, CrateX, Street, CrateZ, -16);
        // He is raised 26 above the street and shrunk to 0.9, which also pulls in his hands and
        // night light; a new scale means checking them against the crate's edge.
        set.Put(OverTheEdge, CrateX - 4, Street - 26, CrateZ - 8, -14, scale: 0.9f);
        Small(set, "octopus", 330, 10, -24, 1.1f);
        Small(set, "egyptian-bird", -62, -110, 10, 0.8f);
        set.Shape(c =>
        {
            GoodsClay.Strew(c, 60, new(10, Street - 1, 170), 130, 50, 3, 1.3f);
            GoodsClay.Strew(c, 40, new(-70, Street - 1, -20), 60, 90, 2, 1.2f);
        });
        set.Put(Calls, -124, Street, 400, 8);
    }

    /// <summary>Travels alone, with holes for the air.</summary>
    private static void Small(Set set, string animal, float x, float z, float turn, float size) => set.Put(new(c =>
    {
        // The body starts 12 above the street, which leaves room for the wheels. Slats are laid 15
        // apart and 14.2 high, so thin joints show between them.
        c.Block(GoodsClay.Pine.Lit(-0.16f), new(0, -56, 0), new(104, 88, 84), 2);
        for (var i = 0; i < 6; i++)
            c.Block(GoodsClay.Pine.Lit(i % 3 * 0.05f - 0.06f), new(0, -19 - i * 15, 42), new(102, 14.2f, 5), 1);
        // Each side serves twice, for the left and right boards and for the bottom and top ones.
        // The wheels are turned discs tipped on edge, and each placing is closed at once so that
        // the second does not start from the first.
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(GoodsClay.Pine.Lit(0.1f), new(side * 47, -56, 46), new(11, 94, 6), 1.4f);
            c.Block(GoodsClay.Pine.Lit(0.1f), new(0, -56 + side * 43, 47), new(106, 10, 6), 1.4f);
            using (c.At(side * 40, -7, 30, 90, 0, 90))
                c.Turned(Makings.Dark, "M0 -4L8 -4L8 4L0 4Z", 1.4f);
        }
        c.Sign(Makings.Dark, animal, new(0, -56, 45), 54, 1);
    }), x, Street, z, turn, scale: size);

    /// <summary>What the night light leaves on the street.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // The glow follows CrateX, but the pool of light has fixed edges and must be moved by
        // hand.
        p.Glow(960 + CrateX * 2.7f, 500, 330, new(255, 204, 120), 0.4f);
        using var pool = Paths.Oval(new SKRect(820, 740, 1640, 930));
        p.SoftFill(pool, new SKColor(255, 196, 110).Fade(0.2f), 40);
    });
}
