/*
 * Turns a ladder hung with noodles into the way to reach the pipe. In the close-up one click
 * clears the noodles and a second takes the ladder, after which the room shows it under the pipe
 * and the pipe's own zoom opens up. NoodleLadder sculpts that close-up, with ladder and noodles as
 * separate parts so that each can vanish alone.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLadder()
    {
        var atWall = kitchen.Part(KitchenPassage.LadderAtWall);
        var noodlesInRoom = kitchen.Part(KitchenPassage.Noodles);
        var placed = kitchen.Part(KitchenPassage.LadderUnderPipe).Hidden();
        // Shares its rectangle with the hidden pipe area below. Until the ladder stands there a
        // touch gets a remark; afterwards the two swap, so that they don't compete for the same
        // touch.
        var outOfReach = kitchen.Area("dripping pipe", 770, 150, 250, 130).Says(Line(19));
        var pipe = ZoomShot(17, kitchen.Area("pipe", 770, 150, 250, 130).AlsoTouchedAt(SKRectI.Create(800, 280, 150, 530)).Hidden(), LeakingPipe.Ground);
        var ladder = ZoomShot(20, kitchen.Area("ladder", 376, 262, 122, 546), NoodleLadder.Ground);
        var frees = StepsIn(12, ladder);
        var rungs = ladder.Part(NoodleLadder.Ladder);
        // A second touch area over the rungs, hidden until the noodles are gone. That alone keeps
        // the two clicks in order, as StepsIn is not asked for it here.
        var free = ladder.Over(NoodleLadder.Ladder).Hidden();
        var noodles = ladder.Part(NoodleLadder.Noodles).Refuses("Pell_L4_Noodles", Scissors);
        frees.Click(noodles).Says(Line(16)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(noodles))
            .Hides(noodlesInRoom).Shows(free);
        frees.Click(free).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Vanish(rungs))
            .Hides(free, ladder, atWall, outOfReach).Shows(placed, pipe).ThenCloses(0.1f);
    }
}

/// <summary>A ladder that is busy drying noodles.</summary>
internal sealed class NoodleLadder() : SmallSet(HotelLight.Kitchen, centimetre: 12, above: 6, far: 150)
{
    /// <summary>
    /// Heights of the rungs, from top to bottom. The noodles hang from the first three, so a change
    /// here moves them too.
    /// </summary>
    private static readonly float[] Rungs = [-31, -9, 13, 35];
    private static readonly NoodleLadder View = new();
    public static Painting Ground { get; } = View.Background("noodle-ladder");
    public static Painting Ladder { get; } = View.Part("noodle-ladder-rungs");
    public static Painting Noodles { get; } = View.Part("noodle-ladder-noodles");

    protected override void Build(Set set)
    {
        set.Tiled(-16);
        set.Shape(c =>
        {
            c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(33, -22, -10), new(60, -22, -10));
            foreach (var x in new[] { 35f, 52 })
                c.Rod(Material.Brass, 0.8f, 0.8f, 0, new(x, -22, -10), new(x, -22, -16));
            c.Bend(Steel, 0.4f, 0.4f, 0, new(42, -24, -10), new(42, -19, -9), new(42, -17, -8));
        });
        set.Put(Finds.Ladle, 42, 14, -9, turn: 14);
        set.Boards(Material.Oak, -44, 13, -9, 26, 13, boards: 1);
        set.Put(Finds.Tin, -49, 13, -10, turn: 18);
        set.Put(Finds.Egg, -38, 13, -7, turn: -10, scale: 0.7f);
        set.Apart("noodle-ladder-rungs", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Block(Material.Oak, new(side * 26, 0, -4), new(5.4f, 96, 4.4f), 1.3f);
            foreach (var y in Rungs)
            {
                c.Rod(Material.Oak.Lit(0.1f), 1.8f, 1.8f, 0, new(-26, y, -4), new(26, y, -4));
                foreach (var side in new[] { -1, 1 })
                    c.Screw(new(side * 26, y, -1.6f), 1);
            }
        }), 0, 0, 0);
        set.Moves("noodle-ladder-noodles", new(c =>
        {
            SKColor[] doughs = [new(236, 200, 108), new(176, 184, 96), new(228, 180, 104)];        // plain, with spinach, with carrots
            for (var rung = 0; rung < 3; rung++)
                for (var i = 0; i < 16; i++)
                {
                    // Sixteen strands, 2.72 apart, run from -20.4 to 20.4 and so stay between the
                    // side rails at -26 and 26.
                    var (x, y) = (-20.4f + i * 2.72f, Rungs[rung]);
                    // Remainders give uneven lengths that are the same on each build. Strand 2 on
                    // rung 1 gets front 12 + 18 % 6 * 1.1 = 12, back 8 + 11 % 7 * 1.1 = 12.4 and
                    // no sway.
                    var (front, back, sway) = (12 + (i * 7 + rung * 4) % 6 * 1.1f, 8 + (i * 5 + rung) % 7 * 1.1f, (i * 3 + rung) % 5 * 0.4f - 0.8f);
                    // The strand climbs in front, crosses the rung and drops behind it. Its top is
                    // 2.7 above the rung's axis, enough to clear the rung's 1.8 and its own 0.8.
                    c.Bend(Glaze(doughs[rung]).Lit(i % 3 * 0.05f - 0.05f), 0.8f, 0.7f, 0, new(x + sway, y + front, -0.4f),
                        new(x - sway, y + front * 0.5f, 0.2f), new(x, y - 0.4f, -1.2f), new(x, y - 2.7f, -4), new(x, y - 0.4f, -6.8f),
                        new(x + sway + 1, y + back, -7.4f));
                }
        }), 0, 0, 0);
    }
}
