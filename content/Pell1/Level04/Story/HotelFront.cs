using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The Grand Hotel at noon: a white palace with a red awning. Its door is made to come back to.</summary>
internal sealed class HotelFront : Room
{
    private static readonly HotelFront View = new();
    public static Painting Ground { get; } = View.Background("hotel-front");
    public static Painting Velmira { get; } = View.Part("hotel-front-velmira");
    public static Painting Doors { get; } = View.Part("hotel-front-doors");
    public static Painting Car { get; } = View.Part("hotel-front-car");

    /// <summary>Velmira as she arrives, near the viewer, with three bills that she hasn't run up.</summary>
    public static Painting ThreeBills { get; } = View.Part("hotel-front-three-bills");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(70, 70, 130), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 200, 216), new(184, 172, 176));
        s.Lamp(-900, -900, 1900, new(255, 218, 156), 2.4f, reach: 4200, size: 60);
        s.OnBack(p =>
        {
            p.Blend(SKRect.Create(1920, 900), new(96, 160, 220), new(170, 210, 236), new(244, 232, 206));
            p.Clouds(new SKRect(0, 20, 1920, 300), 7, new(255, 255, 255, 200), 330, p.Dice(SKRect.Create(9, 9)));
            Palace(p);
            Pavement(p);
            p.Later(q => q.Glow(420, 330, 1000, new(255, 206, 120), 0.36f));          // the sun comes over the viewer's left shoulder
            p.Put(Critter.GreyCat.SittingAnd(look: 40), 838, 463, 58);          // the sign is warm at noon
        });
        // The porter needs winding up, like all who work here.
        s.OnBack(p => p.Put(Liftboys.Porter.Seen(turned: -48), 1262, 946, 300));
        s.Apart("hotel-front-velmira", p => p.Put(Leaving, 960, 934, 262));
        s.Apart("hotel-front-doors", RevolvingDoor);
        s.Apart("hotel-front-car", p => p.Put(Machines.TurquoiseCarAtNoon.Seen(turned: 24), 440, 1020, 270));
        s.Apart("hotel-front-three-bills", p => p.PutAt(Arriving, 1640, 1190, 5.3f, Footing.Free));
    }

    private static readonly Sculpture Arriving = Puppets.Velmira.In(Pose.Standing with { RightHand = new(20, -112, 24), RightGrip = 0.9f,
        LeftHand = new(-25, -80, 8), Look = -4, Tilt = -3, Face = Mouth.HalfSmile }, (c, pose) =>
    {
        var hand = pose.Fist(1);
        for (var i = 0; i < 3; i++)
            using (c.At(hand.X, hand.Y, hand.Z + 1 - i, 0, 0, i * 15 - 4))
            {
                c.Block(Material.Parchment.Of(new(244, 234, 208)).Lit(i * -0.05f), new(0, -11, 0), new(13, 19, 0.5f), 0.2f);
                for (var line = 0; line < 4; line++)
                    c.Block(Makings.Cloth(line == 0 ? new(178, 52, 56) : new(122, 110, 120)), new(line == 0 ? 0 : -1, -17 + line * 2.6f, 0.3f), new(line == 0 ? 9 : 7, 0.8f, 0.3f), 0.1f);
            }
    }).Seen(-16, 2);

    private static readonly Sculpture Leaving = Puppets.Velmira.In(Pose.Walking).Seen(turned: 176, above: 6);

    /// <summary>Four wings around a post, two of them seen nearly from their edge, each with a bar to push.</summary>
    private static void RevolvingDoor(Painter p)
    {
        var gold = HotelMaterials.Gold.Color;
        var drum = new SKRect(852, 640, 1068, 886);
        p.Blend(drum, new(190, 222, 240, 150), new(140, 172, 200, 110), new(236, 222, 196, 150));
        using (var shine = Paths.Polygon(new(884, 650), new(918, 650), new(876, 800), new(858, 800)))
            p.Fill(shine, SKColors.White.Fade(0.34f));
        foreach (var (from, to, rise) in new[] { (960f, 1046f, 9f), (960, 874, 9), (960, 986, -7), (960, 934, -7) })
        {
            using var wing = Paths.Polygon(new(from, drum.Top + 8), new(to, drum.Top + 8), new(to, drum.Bottom - 4 + rise * 0.4f), new(from, drum.Bottom - 4));
            p.Fill(wing, new SKColor(206, 232, 246).Fade(0.26f));
            p.Line(wing, gold.Lit(-0.2f), 4);
            p.Line(from, 778, to, 778 + rise * 0.5f, gold, 6);
        }
        foreach (var x in new[] { drum.Left, drum.Right })
            p.Line(x, drum.Top, x, drum.Bottom, gold, 7);
        p.Line(960, drum.Top, 960, drum.Bottom, gold.Lit(0.1f), 9);
        p.Form(new SKRect(drum.Left - 6, drum.Top - 6, drum.Right + 6, drum.Top + 10), HotelMaterials.Gold, 4);
    }

    /// <summary>Slabs that run away towards the door, and a carpet on them.</summary>
    private static void Pavement(Painter p)
    {
        const float kerb = 884, far = 560;
        float Out(float x, float y) => 960 + (x - 960) * (y - far) / (kerb - far);
        p.Shape(new SKRect(0, kerb, 1920, 1080), HotelMaterials.PaleMarble.Lit(-0.14f));
        var joint = HotelMaterials.PaleMarble.Color.Lit(-0.45f).Fade(0.5f);
        foreach (var y in new[] { 908f, 940, 984, 1044 })
            p.Line(0, y, 1920, y, joint, (y - far) / 110);
        for (var x = 0; x <= 1920; x += 120)
            p.Line(x, kerb, Out(x, 1080), 1080, joint, 3);
        foreach (var (half, cloth) in new[] { (200f, HotelMaterials.Gold), (188, HotelMaterials.Plush) })
            p.Form(Paths.Polygon(new(960 - half, kerb), new(960 + half, kerb), new(Out(960 + half, 1090), 1090),
                new(Out(960 - half, 1090), 1090)), cloth, 2);
        p.Blend(new SKRect(0, kerb, 1920, kerb + 40), Tone.Shade.Fade(0.5f), Tone.Shade.Fade(0));
    }

    private static void Palace(Painter p)
    {
        p.PutAt(GrandHotel.Front.SeenFrom(new(0, -34, 300), 0), 960, 886, 10, Footing.Free);
        foreach (var (y, color) in new[] { (525f, new SKColor(70, 14, 26)), (521, HotelMaterials.Gold.Color.Lit(0.2f)) })
            p.Text("GRAND HOTEL", 960, y, 54, color);
    }
}
