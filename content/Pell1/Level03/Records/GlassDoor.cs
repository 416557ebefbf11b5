/*
 * Lets the desk key open the glass door between the records room and the ticket desk. AtGlassDoor
 * prepares the open door and the way through, both hidden, and the drop on the lock brings them
 * out. GlassDoor paints the door from near, with the desk's room blurred behind the panes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtGlassDoor()
    {
        var open = records.Part(RecordsRoom.GlassDoorOpen).Hidden();
        // The way has the same rectangle as the door's area below. Only one of them may be active
        // at a time, so this one waits until the door is hidden.
        toDesk = LeadsOn(records.Way("to the ticket desk", desk, 1580, 395, 215, 405), 0).Hidden();
        var door = ZoomShot(26, records.Area("glass door", 1580, 395, 215, 405), GlassDoor.Ground);
        // The key does it all in one step: the door's area goes, the open door and the way come,
        // and the close view shuts. The last line is tied to the step's completion.
        StepsIn(23, door).Drop(DeskKey, GlassDoor.Lock).Says(Line(44)).Sounds(HouseSounds.KeyInLock)
            .Hides(door).Shows(open, toDesk).ThenCloses()
            .Completed.Says("Pell_L3_Unlocked");
    }
}

/// <summary>A brass lock, and behind the glass the counter.</summary>
internal sealed class GlassDoor() : SmallSet(QuayLight.TicketDesk, centimetre: 13, above: 3, far: 140)
{
    private static readonly GlassDoor View = new();
    public static Painting Ground { get; } = View.Background("glass-door");
    /// <summary>
    /// Detail here goes with Named in Build, as Part goes with Apart for the other pictures. The
    /// key must be the same in both.
    /// </summary>
    public static Painting Lock { get; } = View.Detail("glass-door-lock");

    protected override void Behind(Painter p) => p.Blurred(TicketDeskRoom.Ground, -560, -330, 1.15f, 5);

    protected override void Build(Set set)
    {
        var wood = new Material(new(140, 84, 92), Grain.Wood, 1, 0.6f, 0.2f);
        set.Shape(c =>
        {
            // The four outer blocks leave an opening from about -17.5 to 38 across and -28 to 24
            // down. Only the thin bars cross it, so the room painted by Behind shows through.
            c.Block(wood, new(-31, 0, 0), new(27, 80, 5), 1.4f);
            c.Block(wood, new(44, 0, 0), new(12, 80, 5), 1.4f);
            c.Block(wood.Lit(0.04f), new(8, -33, 0), new(70, 10, 5), 1.4f);
            c.Block(wood.Lit(0.04f), new(8, 30, 0), new(70, 12, 5), 1.4f);
            c.Block(wood.Lit(0.08f), new(12, 0, 0), new(3, 60, 3.4f), 1);
            c.Block(wood.Lit(0.08f), new(8, 2, 0), new(64, 3, 3.4f), 1);
            c.Block(wood.Lit(-0.3f), new(-48, 0, 2), new(8, 80, 9), 1.4f);
            using (c.At(22, -29.6f, 3))
            {
                c.Block(Makings.Glaze(Makings.Navy), default, new(28, 7, 1.4f), 0.8f);
                c.Raise(Makings.White, "DESK 6", new(0, 2, 0.7f), 6, 0.4f);
            }
        });
        // The lock sits at x -30, on the broad left upright, clear of the panes.
        set.Named("glass-door-lock", new(c =>
        {
            c.Cut(Material.Brass, "M-8 -20C-4 -23 4 -23 8 -20L8 19C4 22 -4 22 -8 19Z", 2, 0.8f);
            c.Bolts(Material.Steel, new(0, 0, 1), 11, 34, 0.8f);
            using (c.At(0, -8, 1, 0, 90))
                c.Turned(Material.Brass.Lit(0.08f), "M0 0L3 0L1.6 -2L1.6 -4L4.4 -6.6C4 -8.4 2 -9 0 -9Z", 0.4f);
            c.Ring(Material.Brass.Lit(0.1f), new(0, 8, 1.2f), 3, 0.6f);
            c.Ball(Makings.Dark, new(0, 7, 1), new Vector3(1.4f, 1.4f, 0.6f));
            c.Block(Makings.Dark, new(0, 9.4f, 1), new(1.2f, 3.6f, 1), 0.2f);
        }), -30, 2, 3);
    }
}
