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
        pushPlate = closed.Area("swing door", 330, 0, 1480, 1080).Says(Line(11));
        pushPlate.Clicked.Calls(script.DoorAnimationMiniGame);
        var game = Watchmen();
        StepsOn(26, passage.Group("swing door")).Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Vanish(leaves)).Hides(closed).Shows(watch).Completed.Calls(game);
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

/// <summary>The end of the passage, as it is seen round the corner.</summary>
internal sealed class Corridor() : CloseUp(QuayLight.Passage)
{
    private static readonly Corridor View = new();
    public static Painting Ground { get; } = View.Background("corridor");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var green = Material.Painted.Of(new(58, 96, 78));
        p.Shape(Whole, Material.Plaster.Of(new(168, 162, 128)));
        p.Wainscot(new SKRect(0, 360, 1260, 640), green, 200);
        p.Moulding(new SKRect(-10, 340, 1270, 366), Material.Brass);
        p.FloorGround(new SKRect(0, 636, 1260, 860), 300, (q, r) =>
        {
            for (var i = 0; i < 90; i++)
                q.Shape(Paths.Rect(r.Left + i % 15 * 84, i / 15 * 50, 83, 49),
                    Material.Tile.Of((i + i / 15) % 2 == 0 ? new(172, 168, 148) : new(64, 74, 74)), depth: 0.4f);
        });
        p.Door(new SKRect(500, 130, 760, 640), green.Lit(0.14f), panels: 2);
        using (var glass = Paths.Box(new SKRect(548, 180, 712, 380), 8))
        {
            p.Blend(glass, new SKPoint(0, 180), new SKPoint(0, 380), new(96, 140, 190), new(60, 92, 140));
            p.Shining(glass, 0.6f);
            p.Hollow(glass, 12);
        }
        foreach (var x in new[] { 230f, 1030 })
        {
            p.Line(x, -10, x, 70, Tone.Shade, 6);
            using var shade = Paths.Parse("M-12 -30L12 -30L60 24L-60 24Z", x, 90);
            p.Form(shade, new(new(52, 128, 84), Grain.None, Gloss: 0.5f), 3, 8);
            using var bulb = Paths.Oval(new SKRect(x - 42, 106, x + 42, 124));
            p.Fill(bulb, new(255, 240, 200));
            p.Shining(bulb);
            p.Later(q => q.Glow(x, 120, 240, new(255, 222, 150), 0.5f));
        }
    });
}
