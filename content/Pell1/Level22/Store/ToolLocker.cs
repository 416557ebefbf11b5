/*
 * Sets up the close-up of a tool locker whose door is a lock with four picture buttons, and models
 * what is seen in it. AtToolLocker joins the locker to the store, puts a hidden crowbar in it and
 * starts the lock; the step that follows shows the bar, takes the door away and hides the buttons.
 * The Buttons table and PlaceOf serve both the modelled door and the lock, so that what is drawn
 * and what is pressed stay together.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>
    /// Null until AtToolLocker has run, in spite of its type; whatever reads it must come after
    /// that call.
    /// </summary>
    private Solving soupButtons = null!;

    /// <summary>It opens for whoever knows the way of every soup.</summary>
    private void AtToolLocker()
    {
        var locker = ZoomShot(31, store.Area("tool locker", TinCity.LockerAt), ToolLocker.Ground);
        locker.Area(ToolLocker.Tools).Says("Pell_L22_Tools");
        locker.Area(ToolLocker.Cactus).Says("Pell_L22_Cactus");
        // Hidden as long as the door is closed. The opening step below shows it in the same clip
        // that makes the door vanish, so the two belong together.
        var bar = locker.Collectable(Crowbar, ToolLocker.Bar, uses: 2).Hidden();
        var door = locker.Part(ToolLocker.Door);
        store.BehindFromAfar(door, SKRectI.Create(330, 60, 560, 746), SKRectI.Create(404, 450, 130, 173), things: bar);
        soupButtons = Lock(5, locker, new SoupButtons(), script.ToolsAreFree, tips: 10).Refuses("Pell_L22_SoupyButtons");
        StepsIn(25, locker).Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(bar).Vanish(door, 0.1f, 0.8f)).Hides(soupButtons);
    }
}

/// <summary>The way of every soup: pot, ladle, bowl, spoon. Small steps lead from a stove to a mouth.</summary>
public sealed class SoupButtons() : InOrder(LevelManager_22.SoupButtonsSolved, [1, 3, 2, 0], [.. ToolLocker.Buttons.Select((button, i) => (button.Name, ToolLocker.PlaceOf(i)))], 200)
{
    protected override Painting Door => ToolLocker.Door;
}

/// <summary>Whoever has this locker hangs up his tools, and waters his plants with what is left.</summary>
internal sealed class ToolLocker() : StoreView(510, 560, Unit, above: 0, far: 330)
{
    /// <summary>
    /// Given both to the view and to Front, so that pixels of the close-up and units of the model
    /// agree: 12 pixels are one unit.
    /// </summary>
    private const float Unit = 12;

    private static readonly Elevation Front = new(Unit);

    /// <summary>
    /// The position in this table counts: it gives the place on the door through PlaceOf, and
    /// SoupButtons states its order by it. There 1, 3, 2, 0 reads pot, ladle, bowl, spoon, so
    /// whoever moves an entry must change that list too.
    /// </summary>
    internal static readonly (string Name, Sculpture Thing, SKColor Colour)[] Buttons =
        [("spoon", Finds.Spoon, new(206, 66, 56)), ("pot", Finds.Pot, new(244, 184, 62)), ("bowl", Finds.Soup, new(150, 190, 226)), ("ladle", Finds.Ladle, new(236, 226, 204))];

    private static readonly ToolLocker View = new();
    public static Painting Ground { get; } = View.Background("tool-locker-near");
    public static Painting Door { get; } = View.Part("tool-locker-door");
    public static Painting Bar { get; } = View.Part("crowbar");
    public static Painting Tools { get; } = View.Detail("tools-in-the-locker");
    public static Painting Cactus { get; } = View.Detail("cactus-in-the-locker");

    /// <summary>In pixels of the close-up.</summary>
    public static SKPoint PlaceOf(int button) => new(240 + button * 260, 560);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Front.Slab(c, TinClay.Green.Lit(-0.4f), new(30, -20, 1230, 880), -30, -28);
            foreach (var side in new[] { new SKRect(10, -20, 60, 880), new(1200, -20, 1250, 880) })
                Front.Slab(c, TinClay.Green, side, -30, 2);
            Front.Slab(c, TinClay.Green.Lit(0.1f), new(50, 770, 1210, 806), -28, 0);
            Front.Slab(c, SwitchClay.Wood, new(90, 92, 1170, 140), -28, -24, 1);
            foreach (var x in new[] { 210f, 420, 630, 840, 1050 })
                Front.Bend(c, Brass, 9, (x, 116, -24), (x, 134, -20), (x, 108, -18));
        });
        set.Named("tools-in-the-locker", new(c =>
        {
            // Places are in units from the middle of the view, at pixel 630 across and 430 down.
            // The spanner's -35 gives 630 - 35 * 12 = 210, the first hook; the toolbox's 28.4
            // gives 430 + 28.4 * 12, about 771, the top edge of the shelf.
            foreach (var (tool, x, y, z, turn, roll, size) in new[]
            {
                (Finds.Spanner, -35f, 1f, -18f, 0f, 0f, 1f), (Finds.Saw, -18, 3, -20, 0, 90, 0.8f), (Finds.Hammer, 17.6f, 3, -18, 0, 0, 1), (Finds.Screwdriver, 35, -27, -18, 0, 180, 1),
                (Finds.Toolbox, -24, 28.4f, -14, 12, 0, 1),
            })
                using (c.At(x, y, z, turn, 0, roll, size))
                    c.Put(tool);
        }), 0, 0, 0);
        set.Named("cactus-in-the-locker", Finds.Cactus, 28, 28.4f, -14, -10, scale: 1);
        set.Apart("crowbar", StoreFinds.Crowbar, -4, 17, -15, 0, 0, 0, 1);
        // It begins at depth 3, just in front of the side walls that end at 2, and carries panel,
        // buttons and picture, so that they all vanish with it.
        set.Apart("tool-locker-door", new(c =>
        {
            var paint = TinClay.Green with { Grain = Grain.Metal, Strength = 0.5f, Gloss = 0.2f };
            Front.Slab(c, paint.Lit(-0.1f), new(14, -30, 1246, 890), 3, 6, 1.4f);
            Front.Slab(c, paint.Lit(0.08f), new(60, 24, 1200, 836), 5.4f, 7.4f, 1.4f);
            Front.Slab(c, paint.Lit(-0.16f), new(92, 420, 1168, 700), 6.4f, 9, 0.8f, cut: true);
            for (var i = 0; i < 4; i++)
            {
                var place = PlaceOf(i);
                Front.Disc(c, ClayPlates.Gold, place.X, place.Y, 106, 5.6f, 8.4f, 0.8f);
                Front.Disc(c, ClayPlates.Matt(Buttons[i].Colour.Lit(-0.2f)), place.X, place.Y, 90, 7, 9.2f, 0.8f);
                Front.Disc(c, ClayPlates.Matt(Buttons[i].Colour), place.X, place.Y, 82, 7, 10, 0.8f);
                using (Front.From(c, place.X, place.Y, 11.4f, nod: 14))
                    c.Fit(Buttons[i].Thing, 10.6f);
            }
            SoupGoesHisWay(c);
            Front.Slab(c, Steel, new(1150, 640, 1180, 760), 6.6f, 9.6f, 1);
            Front.Slab(c, SwitchClay.Ivory, new(500, 728, 760, 806), 6, 8.2f, 0.8f);
            c.Raise(TinClay.Lettering, "TOOLS", Front.At(630, 788, 8.4f), 5.6f, 0.5f);
            Front.Screws(c, new(60, 24, 1200, 836), 32, 11, 7.6f);
        }), 0, 0, 0);
    }

    /// <summary>Up four steps, from the stove to whoever waits there with his eyes shut.</summary>
    private static void SoupGoesHisWay(Clay c)
    {
        using (Front.From(c, 222, 262, 9))
            c.Fit(Furniture.Range.Whole(0), 21);
        Front.Slab(c, SwitchClay.Wood, new(110, 372, 336, 394), 6, 14, 0.8f);
        // Step 0 lies at 420, 352 with one ball, step 3 at 846, 244 with four. Taking off step /
        // 2f centres each row: four balls sit at -45, -15, 15 and 45.
        for (var step = 0; step < 4; step++)
        {
            var (x, y) = (420 + step * 142f, 352 - step * 36f);
            Front.Slab(c, SwitchClay.Wood.Lit(0.1f), new(x - 68, y, x + 68, y + 26), 6, 12, 0.8f);
            for (var dot = 0; dot <= step; dot++)
                c.Ball(Glaze(new(240, 150, 52)), Front.At(x + (dot - step / 2f) * 30, y - 12, 9.4f), 1.05f);
        }
        foreach (var side in AnimalParts.Sides)
            c.Bend(White with { Clear = 0.4f }, 0.35f, 1.1f, 0, Front.At(236, 130, 9), Front.At(300, 88 + side * 12, 9), Front.At(430, 142 + side * 16, 9), Front.At(590, 96 + side * 20, 9), Front.At(760, 132 + side * 18, 9), Front.At(906, 96 + side * 16, 9));
        Front.Disc(c, ClayPlates.Gold, 1050, 206, 136, 5.6f, 8.4f, 0.8f);
        Front.Disc(c, ClayPlates.Matt(new(66, 62, 104)), 1050, 206, 120, 7.5f, 12, 0.3f, cut: true);
        // Only the head is wanted. Heights above the feet are negative, so the shift of 157 brings
        // the face down to the medallion, and CutBelow leaves out what lies more than 8 below the
        // neck.
        using (Front.From(c, 1050, 226, 10, scale: 0.42f))
        using (c.At(0, 157, 0))
            c.Put(Guards.Number(0).In(Pose.Standing with { Face = Guards.Sniffs, Look = -16 }, (clay, pose) => clay.CutBelow(pose.Neck.Y + 8)));
    }
}
