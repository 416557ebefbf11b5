/*
 * Makes pairs of small pictures, a task before and after it is done, which the scene's Story hands
 * to AllTasks. ItemIcon.Of turns each model into its picture. Shutter and window are modelled by
 * one method each with a flag for the state, so the frame is the same before and after and just
 * what it holds changes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What stands on the telephone: four things that are shut, asleep or alone, and then aren't.</summary>
internal static class LastTasks
{
    private static readonly Material Steel = new(new(124, 138, 168), Grain.Metal, 1, 0.4f, 0.3f), Sun = new(new(255, 214, 110), Grain.None) { Glow = 0.7f },
        Wool = new(new(222, 220, 232), Grain.Cloth, 1, 0.9f) { IsMatt = true };

    /// <summary>
    /// First the task, then the same thing done. The materials have to stay above this property,
    /// because static initialisers run from top to bottom.
    /// </summary>
    public static (Painting, Painting)[] All { get; } =
    [
        (ItemIcon.Of("truck-task", LastTruck.With(isAwake: false).Seen(-58)), ItemIcon.Of("truck-done", LastTruck.With(isAwake: true).Seen(-58))),
        (ItemIcon.Of("shutter-task", Shutter(isUp: false)), ItemIcon.Of("shutter-done", Shutter(isUp: true))),
        (ItemIcon.Of("window-task", Window(isOpen: false)), ItemIcon.Of("window-done", Window(isOpen: true))),
        (ItemIcon.Of("help-task", Finds.Lifebelt), ItemIcon.Of("help-done", Answers)),
    ];

    private static Sculpture Answers => new(c =>
    {
        for (var i = 0; i < 9; i++)
            c.Ball(Wool, new(i % 5 * 17 - 34 + i / 5 * 9, -12 - i / 5 * 12, i / 5 * -8), new Vector3(16, 13, 13), join: i == 0 ? 0 : 4);
        // The twelve lights lie in two rows of six. The term i * 5 % 3 * 4 lifts neighbours by 0,
        // 8 and 4 in turn, and a thirteenth light would begin a third row.
        foreach (var (i, light) in LightsOfTheCove.All.Index())
            c.Ball(new(light.Colour, Grain.None) { Glow = 0.9f }, new(i % 6 * 13 - 33 + i / 6 * 6, -26 - i / 6 * 15 - i * 5 % 3 * 4, 14 - i / 6 * 8), 5);
    });

    /// <summary>Behind it a road runs down to the sea.</summary>
    private static Sculpture Shutter(bool isUp) => new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Steel.Lit(-0.3f), new(side * 46, -48, 2), new(10, 98, 14), 2);
        c.Block(Steel.Lit(-0.3f), new(0, -99, 2), new(104, 14, 18), 3);
        if (isUp)
        {
            c.Block(new(new(246, 190, 160), Grain.None) { Glow = 0.3f }, new(0, -48, -6), new(84, 92, 2), 1);
            c.Cut(new(new(120, 126, 172), Grain.None), "M-42 0L-42 -34C-20 -50 4 -36 42 -46L42 0Z", 4, 0.6f);
            c.Bend(Makings.Cream.Painted(), 5, 1.4f, 0, new(-14, -1, 4), new(14, -10, 4), new(-10, -22, 4), new(8, -32, 3), new(2, -38, 2));
        }
        // Slats are 8 high and 8.4 apart. Eleven have their centres from -88 to -4 and close the
        // frame; two stay under the lintel and leave the road in sight.
        for (var i = 0; i < (isUp ? 2 : 11); i++)
            c.Block(Steel.Lit(i % 2 * 0.08f), new(0, -88 + i * 8.4f, 4), new(84, 8, 5), 2);
    });

    /// <summary>Steel, or the whole sky.</summary>
    private static Sculpture Window(bool isOpen) => new(c =>
    {
        c.Block(Makings.Brass, new(0, -40, 0), new(108, 82, 8), 5);
        if (!isOpen)
        {
            // Six strips, 15 wide with centres from -38.5 to 38.5, cover the 92 that the sky would
            // take.
            for (var i = 0; i < 6; i++)
                c.Block(Steel.Lit(i % 2 * 0.08f), new(i * 15.4f - 38.5f, -40, 3), new(15, 66, 6), 1.4f);
            return;
        }
        c.Block(new(new(238, 150, 150), Grain.None) { Glow = 0.2f }, new(0, -40, 3), new(92, 66, 4), 1);
        c.Ball(Sun, new(0, -26, 4), new Vector3(20, 20, 4));
        for (var i = 0; i < 6; i++)
            c.Ball(Wool, new(i * 17 - 42, -12, 7), new Vector3(12, 9, 5), join: i == 0 ? 0 : 3);
    });
}
