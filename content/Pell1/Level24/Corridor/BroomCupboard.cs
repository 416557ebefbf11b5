/*
 * Stages the broom cupboard at the end of a small story: its corridor states, a close-up, and the
 * knock that brings out a handle. The scene method ties the states to two events of the script,
 * and the close-up opens from the middle state. NarrowDoor models that close-up, and its paintings
 * are picked out by name, so the names in its properties and in Build must agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>Dorric only says good evening to the brooms. Then he is locked in with them.</summary>
    private void BroomCupboard()
    {
        var before = corridor.Part(CorridorRoom.Brooms).Says(Line(16));
        var later = corridor.Part(CorridorRoom.BroomsHum).Hidden();
        script.AfterMaltraveBloodGet.Hides(before).Shows(later);

        var cupboard = ZoomShot(19, later, NarrowDoor.Ground).Stays();
        var knock = StepsIn(17, cupboard);
        var door = cupboard.Part(NarrowDoor.Door);
        var handle = cupboard.Collectable(Handle, NarrowDoor.Handle).Hidden();
        // This area and the narrow door below share one rectangle. Once the knock has hidden that
        // one, this is what is left there to talk to.
        cupboard.Area("Dorric behind it", 330, 20, 600, 640).Talks().Says(Line(62)).Refuses(Line(62));
        var narrow = cupboard.Area("narrow door", 330, 20, 600, 640);
        cupboard.Greets(Line(70), of: narrow);
        knock.Click(narrow).Sounds(CorridorSounds.Knock).Plays(2.4f, clip =>
        {
            // Three knocks, at 0.1, 0.36 and 0.62; the next, 0.88, is past the limit. Each pushes
            // the door 5 aside in 0.06 and lets it back in 0.1.
            for (var at = 0.1f; at < 0.7f; at += 0.26f)
                clip.Shift(door, 5, 0, at, at + 0.06f).Shift(door, 0, 0, at + 0.06f, at + 0.16f);
            // The handle is put 90 off at time 0, while it is still hidden, so that it can slide
            // home from 1.4 to 2.2, inside the clip's 2.4.
            clip.Show(handle, 1.4f).Shift(handle, 0, 90, 0, 0).Shift(handle, 0, 0, 1.4f, 2.2f);
        }).Hides(narrow).Shows(handle).Started.Says(Line(25));
        script.afterVelmiraDadReleased.Hides(later).Shows(corridor.Part(CorridorRoom.BroomsOpen).Says(Line(66)).Hidden());
    }
}

/// <summary>A gap below it, and light: he has his lamp, and company.</summary>
internal sealed class NarrowDoor() : CorridorView(1330, 560, centimetre: 11, above: 5, far: 260)
{
    private const float Floor = 27;

    /// <summary>
    /// Stands above the paintings because static initialisers run in the order of the text, and
    /// each painting needs it.
    /// </summary>
    private static readonly NarrowDoor View = new();
    public static Painting Ground { get; } = View.Background("broom-cupboard-near");
    public static Painting Door { get; } = View.Part("narrow-door");
    public static Painting Handle { get; } = View.Part("handle-below-the-door");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Boards(new(new(142, 96, 74), Grain.Wood, 1, 0.5f), 0, Floor, 20, 200, 130, 4, 9);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.NearBlock(CorridorClay.Cream, new(side * 66, -20, -8), new(64, 110, 6), 0.6f);
                c.NearBlock(CorridorClay.Ink, new(side * 66, Floor - 17, -5), new(64, 34, 6), 1);
                c.NearBlock(CorridorClay.Green, new(side * 30, -40, -2), new(7, 136, 12), 1.2f);
            }
            c.Block(new(new(96, 240, 196), Grain.None) { Glow = 0.55f }, new(0, Floor - 3, -12), new(54, 6, 2), 0.4f);      // who has turquoise lamps
            c.Block(Makings.Dark, new(0, -40, -15), new(60, 130, 2), 0.4f);
        });
        // Set apart so that the knock can shift it alone. It ends at 22.5 and the floor is at 27,
        // so 4.5 is left for the light below.
        set.Apart("narrow-door", new(c =>
        {
            c.NearBlock(CorridorClay.Green.Lit(0.1f), new(0, -64, 0), new(53, 131, 5), 1.2f);
            c.NearBlock(CorridorClay.Green.Lit(-0.04f), new(0, -16, 2), new(39, 27, 3), 1.4f);
            c.Sign(CorridorClay.Linen, "broom", new(0, -45, 3), 25, 1);
            c.Block(Brass, new(-20, -18, 2.8f), new(7, 15, 2), 1);
            c.Ball(Brass, new(-20, -29, 4.6f), 3.6f);
            c.Ball(new(new(150, 255, 214), Grain.None) { Glow = 0.9f }, new(-20, -19, 3.9f), new Vector3(1.5f, 1.5f, 0.6f));
            c.Rod(new(new(150, 255, 214), Grain.None) { Glow = 0.9f }, 0.8f, 1.3f, 0, new(-20, -18.6f, 4), new(-20, -14.6f, 4));
            c.Block(CorridorClay.Linen, new(10, -12, 3.8f), new(19, 11, 0.6f), 0.3f);
            c.Raise(CorridorClay.Raspberry, "Sorry.", new(10, -10.4f, 4.2f), 5, 0.4f, Writing.YoungHand);
        }), 0, Floor - 6, -2);
        set.Apart("handle-below-the-door", CorridorFinds.Handle, 2, Floor, 20, 16, scale: 1.3f);
    }
}
