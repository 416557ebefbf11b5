/*
 * Shows an old coat close up, with three things that only talk and a pocket that holds the punched
 * ticket. AtCoat wires the remarks and the click on the flap; CoatOnItsHook builds the coat, its
 * named details and the loose parts of the pocket. The ticket found here is the one that AtPoster
 * takes for the fares.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtCoat()
    {
        var coat = ZoomShot(17, hall.Area(TicketHallRoom.Coat), CoatOnItsHook.Ground);
        coat.Area(CoatOnItsHook.Snail).Says("Pell_L20_Snail");
        coat.Area(CoatOnItsHook.Newspaper).Says("Pell_L20_News");
        coat.Area(CoatOnItsHook.Badge).Says("Pell_L20_Badge");
        var search = StepsIn(8, coat);
        var punched = coat.Collectable(PunchedTicket, CoatOnItsHook.Ticket).Hidden();
        // Nothing moves the pocket later, so its result is not kept. Ticket, pocket and flap are
        // asked for from back to front, as their depths in Build run: 9.8, 11.8, 14.2.
        coat.Part(CoatOnItsHook.Pocket);
        var flap = coat.Part(CoatOnItsHook.Flap);
        // The first Shift has no duration and only sets the start, 90 away from the ticket's own
        // place; the second brings it back to 0 between 0.4 and 1, once the flap has vanished.
        search.Click(flap).Sounds(HouseSounds.Cloth).Plays(1.1f, clip => clip.Scale(flap, new Vector2(1, 0.2f), 0, 0.3f).Vanish(flap, 0.25f, 0.4f).Show(punched, 0.3f).Shift(punched, 0, -90, 0, 0).Shift(punched, 0, 0, 0.4f, 1))
            .Completed.Says(Line(15));
    }
}

/// <summary>A grey coat, forty years on its hook. A snail has moved in, and somebody has kept his season ticket.</summary>
internal sealed class CoatOnItsHook() : HallView(520, 620, centimetre: 13, above: 3, far: 190)
{
    private static readonly Material Grey = Cloth(new(116, 128, 142));

    private static readonly CoatOnItsHook View = new();
    public static Painting Ground { get; } = View.Background("forgotten-coat-near");
    public static Painting Snail { get; } = View.Detail("snail-on-the-coat");
    public static Painting Newspaper { get; } = View.Detail("newspaper-behind-the-coat");
    public static Painting Badge { get; } = View.Detail("badge-of-number-one");
    public static Painting Flap { get; } = View.Part("flap-of-the-pocket");
    public static Painting Pocket { get; } = View.Part("pocket-of-the-coat");
    public static Painting Ticket { get; } = View.Part("ticket-in-the-pocket");

    protected override void Build(Set set)
    {
        Tiles(set, 62, -16, 120, 110);
        set.Shape(c =>
        {
            foreach (var (y, z) in new[] { (34f, 14f), (47, 17) })          // the back of the bench
                c.Block(Glaze(new(50, 130, 122)), new(0, y, z - 30), new(130, 9, 3), 1.4f);
        });
        set.Put(HallClay.Coat, -4, -74, -6, scale: 1.28f);
        set.Named("snail-on-the-coat", Finds.Snail, -20, -2.4f, 4.6f, 30, 0, -16, 0.42f);
        set.Named("newspaper-behind-the-coat", Finds.Newspaper, -38, 33, -8, 24, 0, -20, 0.9f);
        set.Named("badge-of-number-one", new(c =>
        {
            c.Ball(Brass, default, new Vector3(4, 4, 0.9f));
            c.Sign(Makings.Dark, "subway-train", new(0, 0, 0.9f), 5, 0.3f);
        }), -17, -25, 3.6f, -14);
        // Unturned, the ticket reaches from about -15.9 to 3.9, well above the pocket's edge at 0,
        // and the flap covers only -4 to 8. That is why it starts hidden.
        set.Apart("ticket-in-the-pocket", FareBoard.Ticket, 15, -6, 9.8f, 0, 0, 7, 0.86f);
        set.Apart("pocket-of-the-coat", new(c =>
        {
            c.Block(Grey.Lit(0.09f), new(0, 12, 0), new(30, 24, 2.4f), 1.4f);
            // Seams run down both sides and along the bottom; the top stays open. At 1.4 they lie
            // just proud of the cloth, whose face is at 1.2.
            c.Stitches(White, 10, new(-13.4f, 3, 1.4f), new(-13.4f, 22.4f, 1.4f), 0.22f);
            c.Stitches(White, 10, new(13.4f, 3, 1.4f), new(13.4f, 22.4f, 1.4f), 0.22f);
            c.Stitches(White, 12, new(-13, 22.6f, 1.4f), new(13, 22.6f, 1.4f), 0.22f);
        }), 15, 0, 11.8f);
        set.Apart("flap-of-the-pocket", new(c =>
        {
            c.Cut(Grey.Lit(-0.12f), "M-16.4 0L16.4 0L16.4 8L0 12L-16.4 8Z", 2, 0.8f);
            c.Ball(Walnut.Lit(0.2f), new(0, 8.4f, 1.4f), new Vector3(1.8f, 1.8f, 0.8f));
            foreach (var x in new[] { -0.5f, 0.5f })
                c.Ball(Makings.Dark, new(x, 8.4f, 2.1f), 0.24f);
        }), 15, -4, 14.2f);
    }
}
