/*
 * Lets the player push up the wet window and take the butter from the sill outside. AtWindow
 * stacks the hidden butter, the sash and the lace in that order, and a click on the sash shows the
 * first and moves the second away. WindowSill paints these as separate pictures over a rainy
 * ground. Taking the butter passes 1 to the slate, the index of its second tick.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtWindow(ToDoList slate)
    {
        var window = ZoomShot(4, breakfast.Area("wet window", 402, 108, 312, 348), WindowSill.Ground);
        var lift = StepsIn(39, window);
        var butter = window.Collectable(Butter, WindowSill.Butter).Hidden();
        butter.Taken.Calls(slate.AddObjectToList, 1);
        var sash = window.Part(WindowSill.Sash);
        window.Part(WindowSill.Lace);
        // The room has its own picture of the open window, shown once the sash is up, so that it
        // matches the close-up.
        var pushedUp = breakfast.Part(BreakfastRoom.WindowPushedUp).Hidden();
        // The sash fades during the last 0.2 of its way, so it is gone by the time it stops and
        // needn't leave the picture altogether.
        lift.Click(sash).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.9f, clip => clip.Show(butter)
                .Shift(sash, 0, 560, until: 0.9f, ease: Ease.InOutSine)
                .Fade(sash, 0, 0.7f, 0.9f)).Hides(sash).Shows(pushedUp)
            .Completed.Says(Line(13));
    }
}

/// <summary>The window of the breakfast room. Outside on the sill stands a butter dish under a lid of rain.</summary>
internal sealed class WindowSill() : CloseUp(PensionLight.Breakfast)
{
    private static readonly WindowSill View = new();
    public static Painting Ground { get; } = View.Background("window-sill");
    public static Painting Butter { get; } = View.Part("window-sill-butter");
    public static Painting Sash { get; } = View.Part("window-sill-sash");
    /// <summary>Pushed up out of the way.</summary>
    public static Painting Lace { get; } = View.Part("window-sill-lace");

    protected override void Arrange(Scenery s)
    {
        // Shared by the view outside and the glass of the sash, so that the two cover each other
        // exactly.
        var pane = new SKRect(150, 40, 1110, 640);
        s.OnBack(p =>
        {
            p.Form(Whole.Shrink(-10), PensionLight.Navy.Lit(0.1f), 6);
            p.Blend(pane, new(20, 30, 86), new(58, 74, 136));
            p.Line(320, 140, 320, 640, new(14, 18, 54), 20);
            p.Fill(Paths.Parse("M-60 0L60 0L38 120L-38 120Z", 320, 60), new(255, 240, 178));
            p.Glow(320, 120, 420, new(255, 214, 128), 0.9f);
            p.Rain(pane, 1.4f);
            p.Shining(Paths.Box(pane), 0.9f);
            p.Form(new SKRect(110, 600, 1150, 680), Material.Granite.Of(new(120, 130, 160)), 8);
            p.Hollow(pane, 20, 0.4f);
            p.Form(new SKRect(-20, 690, 1280, 900), PensionLight.Navy.Lit(0.2f), 10);
            foreach (var x in new[] { 110f, 1110 })
                p.Form(new SKRect(x, -20, x + 44, 690), PensionLight.Navy.Lit(0.16f), 6, upright: true);
        });
        // Its foot at 664 lies on the granite sill, which reaches from 600 to 680.
        s.Apart("window-sill-butter", p => p.Put(PensionThings.Butter, 700, 664, 220));
        s.Apart("window-sill-sash", p =>
        {
            p.Blend(Paths.Box(pane), new SKPoint(150, 40), new SKPoint(1110, 640), new(190, 206, 240, 96),
                new(190, 206, 240, 20), new(190, 206, 240, 84));
            p.RainOnGlass(pane);
            // The grain follows the longer side: the top bar, 980 by 36, lies flat, while the
            // middle one, 30 by 590, counts as upright.
            foreach (var bar in new[] { new SKRect(140, 20, 1120, 56), new SKRect(140, 610, 1120, 676),
                new SKRect(140, 310, 1120, 336), new SKRect(612, 40, 642, 630), new SKRect(140, 20, 178, 670),
                new SKRect(1082, 20, 1120, 670) })
                p.Form(bar, PensionLight.Navy.Lit(0.28f), 5, upright: bar.Height > bar.Width);
            p.Handle(630, 640, 150);
        });
        s.Apart("window-sill-lace", p =>
        {
            // Everything below is enlarged 2.2 times. The cloth from 70 to 503 thus hangs from 154
            // to about 1107, nearly the width of the pane.
            using var place = p.At(0, 0, 0, 2.2f);
            BreakfastRoom.LaceCloth(p, new SKRect(70, -12, 503, 80), thick: 0.96f);
        });
    }
}
