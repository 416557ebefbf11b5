/*
 * Sets up the close view of the glove cabinet, where the glove puzzle hides a drawer with a tooth
 * in it. AtGloveCabinet puts a GloveBoard into a group over the drawer, passes its manager to the
 * script and prepares the clip that clears the group away. GloveCabinet models the open drawer and
 * its contents.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtGloveCabinet()
    {
        var cabinet = ZoomShot(41, backDoor.Area("glove cabinet", 380, 386, 250, 380), GloveCabinet.Ground);
        var drawer = StepsIn(26, cabinet);
        cabinet.Area("rubber glove", 210, 330, 330, 280).Says("Pell_L10_RubberGlove");
        var drawerFar = backDoor.Part(BackDoorRoom.GloveDrawerOut).Hidden();
        var third = cabinet.Collectable(Tooth, GloveCabinet.Tooth).Hidden();
        // The puzzle and its greeting both belong to this group, so when the drawer clip makes it
        // vanish, both go with it.
        var discs = cabinet.Group("gloves");
        gloves = Lock(7, discs, new GloveBoard(), script.BG6_SolvingOneCompleted, tips: 9);
        cabinet.Greets(Play("Gloves"), of: discs);
        // Has to come after Lock, which gives the field its value.
        script.bg6Solving1Manager = gloves.Manager;
        // This step waits for no click on the drawer. Its clip shows the tooth, hidden until now,
        // and the room gets its own picture of the open drawer.
        drawer.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Show(third).Vanish(discs)).Shows(drawerFar);
    }
}

/// <summary>The drawer below the gloves.</summary>
internal sealed class GloveCabinet() : SmallSet(PensionLight.BackDoor, centimetre: 12.4f, above: 46, far: 130)
{
    /// <summary>
    /// Must stay first, because the paintings below are asked of it while the class is being set
    /// up.
    /// </summary>
    private static readonly GloveCabinet View = new();
    public static Painting Ground { get; } = View.Background("glove-cabinet");
    public static Painting Tooth { get; } = View.Part("glove-cabinet-tooth");

    public static readonly Sculpture RubberGlove = new(c =>
    {
        var rubber = Glaze(new(232, 176, 66));
        c.Block(rubber, new(0, -11, 0), new(10, 10, 3.4f), 1.6f);
        // The fingers spread from 2.7 apart at the root to 3.4 at the tip. Smaller y is higher, so
        // the inner two are longer: the tips are at about -20.6, -22, -21.8 and -20.4.
        for (var i = 0; i < 4; i++)
            c.Rod(rubber, 1.7f, 1.4f, 0.8f, new(i * 2.7f - 4, -14, 0),
                new(i * 3.4f - 5.1f, -22.6f + MathF.Abs(i - 1.4f) * 1.4f, 0.6f));
        c.Rod(rubber, 1.8f, 1.5f, 0.8f, new(4, -9, 0), new(9, -14, 1));
        c.Block(rubber, new(0, -4, 0), new(9, 9, 3.6f), 1.6f, 1);
        c.Block(rubber.Lit(0.2f), new(0, -0.6f, 0), new(11, 2, 4.4f), 0.9f);
    });

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Tiles.Lit(-0.3f));

    protected override void Build(Set set)
    {
        var wood = PensionLight.Wood.Of(new(196, 130, 66));
        set.Shape(c =>
        {
            // The cabinet above it, and the shadow that it throws into the drawer.
            c.Block(wood.Lit(-0.1f), new(0, -34, -36), new(110, 52, 20), 2);
            c.Block(PensionLight.Navy.Lit(0.1f), new(0, -40, -25.6f), new(92, 30, 2), 1.4f);
        });
        set.Box(wood, 0, 10, 2, 78, 46, 14, 2.6f, Cloth(new(64, 96, 80)));
        set.Shape(c =>
        {
            c.Block(wood.Lit(0.1f), new(0, 4, 29), new(90, 22, 3.4f), 1.4f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Brass, new(side * 20, 5, 32), 2.6f);
        });
        // One sculpture is used twice, nodded by more than 80 degrees so that it lies nearly flat
        // in the drawer.
        set.Put(RubberGlove, -24, 9.4f, 12, nod: -84, roll: -14);
        set.Put(RubberGlove, -14, 8, 14, nod: -80, roll: 16);
        set.Put(Finds.Soap, 26, 10, -10, turn: -30, scale: 0.7f);
        set.Put(Finds.Yarn, -4, 10, -12, scale: 0.7f);
        // Set apart from the other contents so that the scene can hide it and let it be picked up.
        // The name must match the one given to View.Part.
        set.Apart("glove-cabinet-tooth", PensionThings.Tooth.Sculpture!, 13, 9, 12, nod: -84, roll: 18, scale: 1.4f);
    }
}
