/*
 * Paints the meeting at the open iron door as one background and a set of figures to lay over it,
 * one painting for each moment. Furnish draws the night through the arch first, then the frame,
 * the floor and the furniture. Two local functions then register the standing figures under names
 * that begin with "at-the-door-", and the static properties ask for them by those full names.
 * Poses say where the hands are, and the things held are placed to suit them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level08;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The iron door stands open. Rain, porch light, and two people who owe each other a cup.</summary>
internal sealed class AtTheIronDoor : Room
{
    /// <summary>
    /// Stays above the paintings, because their initialisers call it and static fields are filled
    /// from top to bottom.
    /// </summary>
    private static readonly AtTheIronDoor View = new();
    public static Painting Ground { get; } = View.Background("at-the-iron-door");
    public static Painting Velmira { get; } = View.Part("at-the-door-velmira");
    /// <summary>
    /// One painting for each step of Pose.Run, numbered from 0. The names are made again in Furnish
    /// from the index of the step, so the two have to agree in number.
    /// </summary>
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
        // Light and glow share the point 960, 230. The lamp in Frame hangs 159 units above the
        // sill, at about 960 - 159 * 4.7 = 213, so a new scale or place for the frame means moving
        // these too.
        s.Lamp(960, 230, 320, Porch, 1, reach: 640, size: 60);
        s.OnBack(p =>
        {
            p.Blocks(SKRect.Create(1920, 1080), PensionLight.Tiles with { Gloss = 0.16f }, 92, 92, 4, shift: 0, vary: 0.24f);
            var opening = new SKRect(560, 60, 1360, 960);
            // As large as the opening in Frame: 170 by 190 units at 4.7 are about 799 by 893,
            // against 800 by 900 here.
            using var hole = Paths.Arch(opening, 390);
            // Everything outdoors is clipped to the arch and painted from far to near: sky,
            // clouds, houses, wet stones, and rain over them all.
            using (p.Inside(hole))
            {
                p.Blend(opening, new(20, 30, 82), new(50, 62, 124), new(80, 78, 112));
                p.Clouds(new SKRect(560, 60, 1360, 330), 6, new(32, 40, 96, 180), 360, p.Dice(opening));
                foreach (var (i, (x, high)) in new[] { (600f, 250f), (790, 300), (985, 230), (1170, 280), (1350, 320) }.Index())
                    p.PutAt(AuroraStreet.Neighbour(new SKColor(38, 46, 98).Lit(i % 3 * 0.1f - 0.1f), high, i == 1 ? 1 : 0).Seen(0, 2), x, 820, 1.56f, Footing.Free);
                p.Blocks(new SKRect(540, 812, 1380, 960), Material.Granite.Of(new(84, 94, 146)), 110, 37, 3);
                // Six streaks, each 24 lower, 28 wider and 0.06 fainter than the last. The left
                // edge moves out by 14 each time, which keeps them centred on the lamp at 960.
                for (var i = 0; i < 6; i++)                    // the lamp lies on the wet stones
                    p.SoftFill(Paths.Oval(Paths.Rect(960 - 50 - i * 14, 812 + i * 24, 100 + i * 28, 9)), Porch.Fade(0.5f - i * 0.06f), 5);
                p.Rain(opening);
            }
            p.Shining(hole, 0.9f);
            p.PutAt(Frame, 960, 960, Centimetre, Footing.Free);
            p.Later(q => q.Glow(960, 230, 420, Porch, 0.8f));
            // The floor starts at 960, the foot of the frame, and is laid before the cabinet and
            // the boiler that stand on it.
            p.Blocks(new SKRect(0, 960, 1920, 1080), Material.Tile.Of(new(196, 166, 96)), 190, 120, 5, shift: 0);
            p.PutAt(BackDoorFurniture.GloveCabinet.Seen(14, 4), 130, 1010, Centimetre);
            p.PutAt(Furnishings.Boiler.Seen(-16, 4), 1690, 1030, Centimetre);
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
            // Midway between her hands, which are 10 to either side, and a little nearer to the
            // viewer.
            using (c.At(0, -99, 29, 0, -14))
                c.Put(PensionThings.UntiedFileToFlip);
        });
        // Seen at 168 she has nearly turned her back, and she is put in at 690 instead of 820, so
        // she is already farther off.
        foreach (var (step, pose) in Pose.Run.Index())
            s.Apart($"velmira-goes-{step}",
                p => p.Put(Companions.VelmiraWithButton(pose with { Lean = 4, Wind = 6 }).Seen(168), 800, 1000, 690));
        Quorl("quorl", Covered, Waits, (_, _) => { });
        // There is a file under his hat. It stayed dry.
        Quorl("lifts-his-hat", Bareheaded, Waits with { RightHand = new(33, -172, 10), RightGrip = 0.9f, Nod = 0 }, (c, j) =>
        {
            // The hat goes where the raised fist is. That is why this pose needs the bareheaded
            // puppet: the covered one would show a second hat.
            var hand = j.Fist(1);
            using (c.At(hand.X + 11, hand.Y + 1, hand.Z + 2, 0, 0, 20))
                c.Put(Bowlers.Hat);
            // Stays open to the end of the lambda, so the file below is placed from his head and
            // follows when the pose moves it.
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

        // The three paintings share place, angle and scale, so they can follow each other without
        // a jump.
        void Quorl(string name, Puppet him, Pose pose, Action<Clay, Pose> holds) => s.Apart($"at-the-door-{name}", p =>
            p.PutAt(him.In(pose, (c, j) =>
            {
                // The cup is put in his left fist in every one of them, before whatever else he
                // holds.
                var hand = j.Fist(-1);
                using (c.At(hand.X + 4, hand.Y + 4, hand.Z + 2, 200))
                    c.Put(PensionThings.FullCup);
                holds(c, j);
            }).Seen(-34), 1250, 1030, Centimetre, Footing.Free));
    }

    /// <summary>
    /// Picture units to one unit of a sculpture, for the frame, the furniture and Quorl. Velmira is
    /// sized by a number of her own.
    /// </summary>
    private const float Centimetre = 4.7f;

    /// <summary>Stones around the opening. The leaf stands open towards the viewer: rust, bands and rivets.</summary>
    private static readonly Sculpture Frame = new Sculpture(c =>
    {
        c.Arch(new(136, 146, 132), 170, 190, 15);
        c.Rod(Material.Iron, 1.4f, 1.4f, 0, new(0, -192, 0), new(0, -168, 0));
        using (c.At(0, -162, 0))
        {
            c.Turned(Makings.Glaze(new(56, 84, 92)), "M0 0L20 0L8 -10L0 -12Z", 1);
            c.Ball(new(Porch, Grain.None) { Glow = 1 }, new(0, 3, 0), 8);
        }
        // The hinge is at -84, beside the edge of the opening, and the leaf's own x runs from 0
        // there to 168. Being open until the end, this place also carries the bands and rivets.
        using var leaf = c.At(-84, 0, 8, turn: -118);
        c.Cut(PensionLight.Rust, "M0 0L0 -105C0 -218 168 -218 168 -105L168 0Z", 7, 2);
        foreach (var y in new[] { -24f, -104, -150 })
        {
            // At -150 the rounded top has narrowed the leaf to about 146, so the highest band is
            // only 144 long.
            c.Block(PensionLight.Rust.Lit(0.14f), new(84, y, 0), new(y < -140 ? 144 : 166, 12, 10), 1.2f);
            // Seven rivets from 24 to 144, on both faces of the band. They also fit the short one,
            // which runs from 12 to 156.
            for (var i = 0; i < 7; i++)
                foreach (var side in AnimalParts.Sides)
                    c.Ball(Material.Iron.Lit(0.24f), new(84 + (i - 3) * 20, y, side * 5.4f), 2.4f);
        }
    }).Seen(0, 3);

    /// <summary>
    /// Both are made without a cup, since the function for Quorl adds one itself.
    /// </summary>
    private static readonly Puppet Bareheaded = Warm(Puppets.QuorlWith(hat: false, cup: false, cuffs: 6.4f)), Covered = Warm(Puppets.QuorlWith(cup: false, cuffs: 6.4f));

    /// <summary>Rain and green tiles would make him grey.</summary>
    private static Puppet Warm(Puppet him) => him with { Skin = new(new(242, 186, 152), Grain.None) };

    /// <summary>
    /// The other two poses are copies that change the right hand, and once the nod, so the left
    /// hand keeps hold of the cup.
    /// </summary>
    private static readonly Pose Waits =
        Pose.Standing with { LeftHand = new(-17, -104, 22), LeftGrip = 0.8f, RightHand = new(24, -84, 12), RightGrip = 0.6f, Lean = 3, Look = -8, Nod = 2 };
}
