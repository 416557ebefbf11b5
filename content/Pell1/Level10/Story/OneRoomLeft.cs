/*
 * Paints one picture of a wet street: a woman under a raised suitcase, a monkey on top of it and a
 * lamp post. Build and Light first let AuroraStreet do its share and then add to it, whereas Air
 * calls no base method and paints its glows, reflections and rain alone. The single View is asked
 * once for the finished Ground.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Below a suitcase it rains less. Above the door a room is warm, and has a coffee machine.</summary>
internal sealed class OneRoomLeft : AuroraStreet
{
    /// <summary>The suitcase is her roof. Button has found the best view.</summary>
    private static readonly Sculpture Arrives = Puppets.Velmira.In(Pose.Standing with
    {
        LeftHand = new(-29, -176, 2), RightHand = new(29, -176, 2), Grip = 0.6f, Look = 8, Nod = -6, Face = Mouth.SmallSmile,
    }, (c, _) =>
    {
        // Four fingers a hand, 3.4 apart and centred by the 5.1: for the hand at 29 they come at
        // 23.9, 27.3, 30.7 and 34.1. Whoever moves the hands in the pose has to move these too.
        foreach (var side in AnimalParts.Sides)                                   // her fingers round its lower edge
            for (var i = 0; i < 4; i++)
                c.Rod(Puppets.Velmira.Skin, 1.8f, 1.6f, 0, new(side * 29 + i * 3.4f - 5.1f, -177, 11), new(side * 29 + i * 3.4f - 5.1f, -180, 14.4f), new(side * 29 + i * 3.4f - 5.1f, -186, 14.4f));
    });

    private static readonly OneRoomLeft View = new();
    public static Painting Ground { get; } = View.Background("one-room-left");

    protected override void Build(Set set)
    {
        base.Build(set);
        set.Put(StreetLamp, -330, Street, 60);
        set.Put(Arrives, -118, Street, 340, 20);
        set.Put(Furnishings.Suitcase, -118, Street - 180, 342, 20, roll: -3, scale: 1.15f);
        set.Put(ButtonTheMonkey.HoldingOutHand(), -131, Street - 219, 346, 20, scale: 0.9f);
    }

    /// <summary>
    /// Where the lamp's head is in the picture, for Light and Air. Build puts the lamp itself in
    /// set units, so moving one means moving the other.
    /// </summary>
    private static readonly SKPoint Lantern = new(384, 176);

    /// <summary>It lights whoever still looks for a bed.</summary>
    private static readonly Sculpture StreetLamp = new(c =>
    {
        var iron = Makings.Glaze(new(52, 74, 96));
        c.Turned(iron, "M0 0L17 0L14 -10L8 -16L6 -40L0 -40Z", 1.4f);
        c.Rod(iron, 4.4f, 3.4f, 0, new(0, -36, 0), new(0, -282, 0));
        foreach (var y in new[] { -90f, -250 })
            c.Hoop(iron.Lit(0.2f), y, 4.4f, 2.4f);
        using var head = c.At(0, -282, 0);
        c.Turned(new(new(255, 216, 136), Grain.None) { Glow = 1 }, "M0 0L10 0L16 -34L0 -34Z", 2);
        c.Turned(iron, "M0 -34L22 -34L8 -48L3 -56L0 -56Z", 1.4f);
    });

    protected override void Light(Scenery s)
    {
        base.Light(s);
        s.Lamp(Lantern.X, Lantern.Y, 220, new(255, 196, 110), 0.7f, reach: 460, size: 60);
    }

    /// <summary>
    /// Each reflection is a column of ovals 22 apart, with uneven ends from the two remainders: for
    /// i = 1 the left end comes in by 12 and the right one by 25. The strength falls by 0.03 a step
    /// and would drop below zero at i = 15, so a foot must not exceed 1052.
    /// </summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(Lantern.X, Lantern.Y, 300, new(255, 206, 120), 0.6f);
        p.Glow(1140, 368, 260, new(255, 200, 110), 0.45f);
        p.Glow(1300, 183, 300, new(255, 180, 100), 0.25f);
        using (var pool = Paths.Oval(new SKRect(900, 760, 1400, 900)))
            p.SoftFill(pool, new SKColor(255, 196, 110).Fade(0.34f), 40);
        // The street is wet enough to show the house once more.
        foreach (var (x, wide, foot, colour) in new[] { (1146f, 74f, 960f, new SKColor(255, 206, 120)), (1030, 40, 880, new(255, 176, 84)), (1290, 90, 900, new(255, 150, 84)), (1480, 46, 860, new(255, 176, 84)), (336, 44, 930, new(255, 206, 120)) })
            for (var (y, i) = (722f, 0); y < foot; y += 22, i++)
                using (var gleam = Paths.Oval(new SKRect(x - wide + i * 7 % 5 * 6, y, x + wide - i * 5 % 7 * 5, y + 9)))
                    p.SoftFill(gleam, colour.Fade(0.44f - i * 0.03f), 5);
        p.Rain(Whole);
    });
}
