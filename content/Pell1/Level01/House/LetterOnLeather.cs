using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>A letter in a close-up can be read. All else in there lies over it.</summary>
    private void Reads(int id, Thing letter, string text, TextStyle by, Painting? ground = null)
    {
        var view = ZoomShot(id, letter.Refuses("Pell_L1_Reads"), ground ?? LetterOnLeather.Ground);
        var sheet = LetterOnLeather.Sheet;
        Letter(view.Spot("sheet", sheet), text, width: 480, by: by.At(42).Shrinking(0.6f));
        view.Opened.Calls(Sound(HouseSounds.Paper).Play);
    }
}

/// <summary>A sheet on the leather of a desk or in the lid of the trunk, near enough to be read. The game writes its words.</summary>
internal sealed class LetterOnLeather(bool isInTheLid = false) : CloseUp(HouseLight.Workshop)
{
    public static readonly SKRectI Sheet = new(340, 60, 920, 800);

    public static Painting Ground { get; } = new LetterOnLeather().Background("letter");
    public static Painting InTheLid { get; } = new LetterOnLeather(isInTheLid: true).Background("letter-in-the-lid");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        if (isInTheLid)
            Lid(p);
        else
            p.Shape(Whole, Material.Leather.Of(new(58, 78, 72)));
        p.Hollow(Whole, 120);
        using (p.At(630, 430, -1.6f))
        {
            var paper = new SKRect(-300, -380, 300, 380);
            p.Shadow(paper, 24, 0.8f);
            p.Form(paper, Material.Parchment, 4);
            p.Hollow(paper, 70, strength: 0.3f);
            foreach (var y in new[] { -126f, 126 })       // it was folded
                using (var fold = Paths.Parse($"M-298 {y}L298 {y}"))
                    p.SoftLine(fold, new SKColor(120, 84, 56).Fade(0.3f), 7, 3);
        }
        if (isInTheLid)
            p.Put(Finds.PushPin, 630, 106, 64, Footing.Hanging);
        else
            p.Put(new Prop(Finds.FountainPen) { Turn = 52 }, 1090, 620, 250, Footing.Lying);
    });

    /// <summary>Its lining, and the straps that held Father's things.</summary>
    private static void Lid(Painter p)
    {
        p.Shape(Whole, new Material(new(178, 152, 124), Grain.Paper));
        foreach (var x in new[] { 120f, 1060 })
        {
            var strap = new SKRect(x, -20, x + 84, 900);
            p.Shadow(strap, 14, 0.7f);
            p.Form(strap, Material.Leather.Lit(0.06f), 5, upright: true);
        }
    }
}
