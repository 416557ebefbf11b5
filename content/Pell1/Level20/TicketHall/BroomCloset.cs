/*
 * Opens a broom cupboard in the hall, where an oil can stands behind a mop. AtBroomCloset joins
 * the hall to a close view and wires the one click on the mop; BroomCloset models that view, with
 * the can and both poses of the mop as separate parts. The hall has to exist beforehand, because
 * both door pictures are taken from it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtBroomCloset()
    {
        var (shut, open) = (hall.Part(TicketHallRoom.BroomDoor), hall.Part(TicketHallRoom.BroomDoorOpen).Hidden());
        var closet = ZoomShot(10, hall.Area("cleaners-cupboard", TicketHallRoom.BroomDoor.Area), BroomCloset.Ground);
        var aside = StepsIn(13, closet);
        var can = closet.Collectable(OilCan, BroomCloset.OilCan, uses: 2).Hidden();
        var (leans, mop) = (closet.Part(BroomCloset.MopLeans).Hidden(), closet.Part(BroomCloset.Mop));
        // The mop tilts until 0.3, then fades out while her leaning twin fades in over the same
        // 0.3 to 0.5, so one pose passes into the other. The same click swaps the shut door in the
        // hall for the open one.
        aside.Click(mop).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Show(can, 0.1f).Turn(mop, -9, 0, 0.3f).Vanish(mop, 0.3f, 0.5f).Appear(leans, 0.3f, 0.5f)).Hides(shut).Shows(open).Started.Says(Line(17));
    }
}

/// <summary>Brooms, soap, and a mop who was here first.</summary>
internal sealed class BroomCloset() : HallView(1330, 560, centimetre: 9.4f, above: 7, far: 240)
{
    private const float Foot = 39, Board = -6;

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above the paintings that
    /// call it.
    /// </summary>
    private static readonly BroomCloset View = new();
    public static Painting Ground { get; } = View.Background("broom-closet");
    public static Painting Mop { get; } = View.Part("mop");
    public static Painting MopLeans { get; } = View.Part("mop-leans-aside");
    public static Painting OilCan { get; } = View.Part("oil-can-behind-the-mop");

    /// <summary>She stands on her handle. 74 high.</summary>
    private static Sculpture MopHead { get; } = new(c =>
    {
        var cotton = Cloth(new(226, 220, 196));
        c.Rod(HallClay.Wood.Lit(0.12f), 1.6f, 1.5f, 0, new(0, 0, 0), new(0, -72, 0));
        for (var i = 0; i < 30; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
            // Remainders by 3 and 4 vary the strands, so the pattern repeats only after twelve.
            // Strand 7 gets radius 12.4 and ends at -29.
            c.Bend(cotton.Lit(i % 3 * 0.05f - 0.06f), 1.9f, 1.7f, 0, new(sin * 2, -69, cos * 2), new(sin * 8, -66, cos * 7), new(sin * 11, -54, cos * 9.4f), new(sin * (11 + i % 3 * 1.4f), -38 + i % 4 * 3, cos * 10));
        }
        c.Turned(HallClay.Wood.Lit(-0.1f), "M0 -67L4.4 -67L3.4 -73L0 -73Z", 0.6f);
    });

    protected override void Build(Set set)
    {
        set.Wall(HallClay.Reed.Lit(-0.24f), 0, Foot + 6, -30, 150, 110, 12);
        set.Boards(HallClay.Wood, 0, Foot, -4, 150, 60, 4, 4);
        set.Boards(HallClay.Wood.Lit(0.12f), 0, Board, -18, 136, 24, 2.6f, 1);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 7; i++)
                    c.Block(HallClay.Milk.Lit(i % 2 * 0.05f - 0.06f), new(side * 66, 42 - i * 15, 12), new(14, 14.4f, 14), 1.8f);
        });
        foreach (var (thing, x, y, z, turn, size) in Kept)
            set.Put(thing, x, y, z, turn, scale: size);
        set.Apart("oil-can-behind-the-mop", Finds.OilCan, 2, Board, -15, -10, scale: 1.02f);
        set.Apart("mop-leans-aside", MopHead, 34, Foot, 6, -14, 0, 9);
        // Up is negative: from Foot at 39 her strands hang from -30 to between 1 and 10, in front
        // of the can on its board at -6.
        set.Apart("mop", MopHead, 2, Foot, 4);
    }

    private static (Sculpture Thing, float X, float Y, float Z, float Turn, float Size)[] Kept =>
    [
        (Finds.Soap, -46, Board, -14, 20, 0.7f), (Finds.Sponge, -24, Board, -12, -14, 0.62f), (Finds.Plunger, 29, Board, -18, 0, 0.9f), (Finds.RubberDuck, 47, Board, -13, -24, 0.72f),
        (Finds.Bucket, -22, Foot, 2, 12, 1.1f), (Finds.Broom, -48, Foot, -8, 10, 1.7f), (Finds.Toothbrush, 50, Foot - 2, 4, 30, 0.8f),
    ];
}
