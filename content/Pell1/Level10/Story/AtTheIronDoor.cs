using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The iron door stands open. Rain, porch light, and two people who owe each other a cup.</summary>
internal sealed class AtTheIronDoor : Room
{
    private static readonly AtTheIronDoor View = new();
    public static Painting Ground { get; } = View.Background("at-the-iron-door");
    public static Painting Velmira { get; } = View.Part("at-the-door-velmira");
    public static IReadOnlyList<Painting> VelmiraGoes { get; } =
        [View.Part("velmira-goes-0"), View.Part("velmira-goes-1"), View.Part("velmira-goes-2")];
    public static Painting Quorl { get; } = View.Part("at-the-door-quorl");
    public static Painting VelmiraWithFile { get; } = View.Part("at-the-door-velmira-with-file");
    public static Painting LiftsHisHat { get; } = View.Part("at-the-door-lifts-his-hat");
    public static Painting GivesFile { get; } = View.Part("at-the-door-gives-file");

    private static readonly SKColor Porch = new(255, 208, 100);

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(6, 38, 54), Contrast: 0.28f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(100, 124, 124), new(88, 108, 116));
        s.Lamp(960, 230, 320, Porch, 1, reach: 640, size: 60);
        s.OnBack(p =>
        {
            p.Blocks(SKRect.Create(1920, 1080), PensionLight.Tiles with { Gloss = 0.16f }, 92, 92, 4, shift: 0, vary: 0.24f);
            var opening = new SKRect(560, 60, 1360, 960);
            using (var frame = Paths.Arch(opening.Shrink(-44, -44) with { Bottom = 960 }, 430))
                p.Form(frame, Material.Granite.Of(new(130, 140, 126)), 10, 12);
            using var hole = Paths.Arch(opening, 390);
            using (p.Inside(hole))
            {
                p.Blend(opening, new(20, 30, 82), new(50, 62, 124), new(80, 78, 112));
                foreach (var (x, width, top) in new[] { (540f, 250f, 420f), (800, 230, 340), (1040, 260, 430), (1310, 200, 360) })
                    HouseFront.Neighbour(p, x, width, top);
                p.Blend(new SKRect(560, 800, 1360, 960), new(92, 96, 146), new(52, 56, 104));
                for (var i = 0; i < 6; i++)                    // the lamp lies on the wet stones
                    p.SoftFill(Paths.Oval(Paths.Rect(960 - 50 - i * 14, 812 + i * 24, 100 + i * 28, 9)), Porch.Fade(0.5f - i * 0.06f), 5);
                p.Line(Paths.Parse("M560 250C640 120 800 96 960 120L960 170M640 176C700 220 740 190 720 160"), new(24, 26, 50), 13);       // its bracket
                p.Fill(Paths.Parse("M-46 0L46 0L70 60L-70 60Z", 960, 160), new(30, 36, 54));
                p.Fill(Paths.Circle(960, 228, 34), new(255, 246, 196));
                p.Glow(960, 230, 420, Porch, 1);
                p.Rain(opening);
            }
            p.Shining(hole, 0.9f);
            // The leaf stands open towards the viewer: rust, bands and rivets.
            using var leaf = Paths.Parse("M566 960L566 420C540 250 450 130 330 90L330 1110Z");
            p.Form(leaf, PensionLight.Rust, 12);
            using (p.Inside(leaf))
                foreach (var (near, far) in new[] { (300f, 390f), (640, 640), (960, 870) })
                {
                    p.Form($"M326 {near}L570 {far}L570 {far + 36}L326 {near + 50}Z", PensionLight.Rust.Lit(0.14f), 4);
                    for (var i = 0; i < 5; i++)
                        p.Rivet(360 + i * 46, near + 25 + (far - near - 6) * (i * 46 + 34) / 240, 9 - i * 0.6f, Material.Iron);
                }
            p.Blocks(new SKRect(0, 960, 1920, 1080), Material.Tile.Of(new(196, 166, 96)), 190, 120, 5, shift: 0);
        });
        Velmira("velmira", Pose.Standing with
        {
            LeftHand = new(-17, -84, 11), RightHand = new(15, -98, 17), Look = -4, Face = Feeling.Worried,
        }, _ => { });
        Velmira("velmira-with-file", Pose.Standing with
        {
            LeftHand = new(-10, -104, 25), RightHand = new(10, -104, 25), Look = -4, Grip = 0.5f, Face = Feeling.Surprised,
        }, c =>
        {
            using (c.At(0, -99, 29, 0, -14))
                c.Put(PensionThings.UntiedFileToFlip);
        });
        foreach (var (step, pose) in Pose.Run.Index())
            s.Apart($"velmira-goes-{step}",
                p => p.Put(Companions.VelmiraWithButton(pose with { Lean = 4, Wind = 6 }).Seen(168), 800, 1000, 690));
        Quorl("quorl", Covered, Waits, (_, _) => { });
        // There is a file under his hat. It stayed dry.
        Quorl("lifts-his-hat", Bareheaded, Waits with { RightHand = new(33, -172, 10), RightGrip = 0.9f, Nod = 0 }, (c, j) =>
        {
            var hand = j.Fist(1);
            using (c.At(hand.X + 11, hand.Y + 1, hand.Z + 2, 0, 0, 20))
                c.Put(Bowlers.Hat);
            using var head = c.OnHead(j);
            using (c.Lying(0, -17, 11, 10))
                c.Put(PensionThings.UntiedFile);
        });
        Quorl("gives-file", Covered, Waits with { RightHand = new(9, -112, 37), RightGrip = 0.8f }, (c, j) =>
        {
            var hand = j.Fist(1);
            using (c.At(hand.X, hand.Y + 4, hand.Z + 5, 8, -8))
                c.Put(PensionThings.UntiedFile);
        });

        // Button rides on the shoulder that is farther from him.
        void Velmira(string name, Pose pose, Action<Clay> holds) => s.Apart($"at-the-door-{name}", p =>
            p.Put(new Prop(new Sculpture(c =>
            {
                c.Put(Companions.VelmiraWithButton(pose));
                holds(c);
            }).Seen(-34)) { Flip = true }, 640, 1040, 820));

        void Quorl(string name, Puppet him, Pose pose, Action<Clay, Pose> holds) => s.Apart($"at-the-door-{name}", p =>
            p.PutAt(him.In(pose, (c, j) =>
            {
                var hand = j.Fist(-1);
                using (c.At(hand.X + 4, hand.Y + 4, hand.Z + 2, 200))
                    c.Put(PensionThings.FullCup);
                holds(c, j);
            }).Seen(-34), 1250, 1030, Centimetre, Footing.Free));
    }

    private const float Centimetre = 4.7f;

    private static readonly Puppet Bareheaded = Warm(Puppets.QuorlWith(hat: false, cup: false, cuffs: 6.4f)), Covered = Warm(Puppets.QuorlWith(cup: false, cuffs: 6.4f));

    /// <summary>Rain and green tiles would make him grey.</summary>
    private static Puppet Warm(Puppet him) => him with { Skin = new(new(242, 186, 152), Grain.None) };

    private static readonly Pose Waits =
        Pose.Standing with { LeftHand = new(-17, -104, 22), LeftGrip = 0.8f, RightHand = new(24, -84, 12), RightGrip = 0.6f, Lean = 3, Look = -8, Nod = 2 };
}
