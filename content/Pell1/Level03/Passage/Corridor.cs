using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void SwingDoor(Place inside)
    {
        var watch = passage.Group("two watchmen").Hidden();
        watch.Part(PassageRoom.SilhouettesFar);
        corner = watch.Area("corner", 760, 330, 400, 420).Says(Line(12));
        var closed = passage.Group("closed swing door");
        var leaves = closed.Part(PassageRoom.SwingDoorShut);
        pushPlate = closed.Area("swing door", 330, 0, 1480, 1080).Says(Line(11)).Refuses("Pell_L3_TickleDoor", Tickler);
        pushPlate.Clicked.Calls(script.DoorAnimationMiniGame);
        var game = Watchmen();
        StepsOn(26, passage.Group("swing door")).Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(4, clip => clip.Show(watch).Vanish(leaves, 0, 0.9f).At(1, Hub.ShowAlphaText, "Pell_L3_Watchmen"))
            .Hides(closed).Completed.Calls(game);
        script.WatchIsGone.Hides(watch).Shows(inside);
    }

    /// <summary>Two watchmen who need a rest.</summary>
    private Action Watchmen()
    {
        var game = MiniGame(4, corner, Corridor.Ground, new TicklerGame()).Tips("Pell_L3_Tip_6", "Pell_L3_Tip_7").Manager;
        game.OnMiniGameCompleted.Calls(script.MinigameCompletd);
        return game.MiniGameOpen;
    }
}

/// <summary>The end of the passage, as it is seen round the corner: two pace up and down between their soup and their
/// caps.</summary>
internal sealed class Corridor() : SmallSet(QuayLight.Passage, centimetre: 3.4f, above: 5, far: 520)
{
    private const float Floor = 66;

    private static readonly Corridor View = new();
    public static Painting Ground { get; } = View.Background("corridor");

    protected override void Behind(Painter p)
    {
        p.Shape(Whole, Material.Plaster.Of(new(168, 162, 128)));
        p.Hollow(Whole, 90);
    }

    /// <summary>Two pools of light to walk through.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        foreach (var x in new[] { 290f, 970 })
            foreach (var (half, strength) in new[] { (200f, 0.09f), (130, 0.09f) })
                using (var cone = Paths.Polygon(new(x - 40, 70), new(x + 40, 70), new(x + half, 760), new(x - half, 760)))
                    p.SoftFill(cone, new SKColor(255, 226, 150).Fade(strength), 18);
    });

    protected override void Build(Set set)
    {
        var green = QuaySets.Green;
        set.Shape(c =>
        {
            for (var row = 0; row < 9; row++)
                for (var i = 0; i < 18; i++)
                    c.Block(new((row + i) % 2 == 0 ? new(176, 172, 150) : new(66, 78, 80), Grain.Stone, 1, 0.3f, 0.3f),
                        new(i * 26 - 221, Floor + 2, row * 26 - 68), new(25.4f, 4, 25.4f), 0.8f);
        });
        set.Shape(c =>
        {
            for (var i = 0; i < 15; i++)
            {
                c.Block(green, new(i * 30 - 210, 22, -84), new(29.6f, 90, 4), 0.8f);
                c.Block(green.Lit(0.1f), new(i * 30 - 210, 26, -81.6f), new(20, 62, 2), 1);
            }
            c.Rod(Material.Brass, 2, 2, 0, new(-225, -24, -81), new(225, -24, -81));
            c.Block(green.Lit(-0.2f), new(0, 60, -80), new(450, 12, 5), 1);
        });
        set.Shape(c =>
        {
            c.Block(green.Lit(-0.15f), new(0, -36, -80), new(96, 204, 7), 2);
            using (c.At(0, Floor, -76))
            {
                c.Block(green.Lit(0.16f), new(0, -98, 0), new(80, 194, 6), 1.6f);
                foreach (var y in new[] { -34f, -76 })
                    c.Block(green.Lit(0.24f), new(0, y, 2.4f), new(58, 30, 3), 1.4f);
                c.Block(Material.Brass, new(0, -142, 2), new(56, 72, 5), 2);
                c.Block(new(new(126, 178, 220), Grain.None, 1, 0, 0.8f) { Glow = 0.35f }, new(0, -142, 4), new(49, 65, 3), 1);
                c.Ball(Material.Brass, new(32, -92, 6), 4);
            }
        });
        set.Put(OfficeMachines.TimeClock.Whole(), -84, 26, -80);
        set.Shape(c =>
        {
            using (c.At(-146, -30, -72, roll: 8))
                c.Put(QuayThings.ShipsWheel);
            foreach (var (x, y, roll) in new[] { (-168f, -44f, -14f), (-124, -46, 12) })
                using (c.At(x, y, -68, 0, 6, roll))
                    c.Put(QuayThings.Cap);
        });
        set.Put(OfficeMachines.SoupStove, 128, Floor, -52, -12);
        set.Shape(c =>
        {
            foreach (var x in new[] { -100f, 100 })
                using (c.At(x, -112, -20))
                {
                    c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(0, -40, 0), new(0, 0, 0));
                    c.Turned(Makings.Glaze(new(56, 134, 88)), "M0 -10L5 -10L20 5L18.6 5L4 -8L0 -8Z", 0.5f);
                    c.Ball(new(new(255, 232, 176), Grain.None) { Glow = 0.9f }, new(0, 2, 0), 5);
                }
        });
        set.Put(Finds.Umbrella, 66, Floor, -72);
    }
}
