/*
 * Sets up the ward: the things that only speak, then each corner through a method of its own. The
 * corners depend on one another through fields, so the order of calls in Ward matters. Meal fills
 * the syringe with mash and then uncovers Pim's open beak, where the full syringe can be dropped.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The ward: one bed, one patient, and she has feathers.
public sealed partial class Level07Scene
{
    /// <summary>
    /// These are null until a setup method fills them. Pim sets beak, which Meal shows, and
    /// AtPantry sets search, which AtLarder hands to its search, so both have to run first.
    /// </summary>
    private Thing upper = null!, lower = null!, search = null!, intoRecords = null!, beak = null!;
    private Solving pantryLock = null!, gateLock = null!;

    private void Ward()
    {
        Dust(ward, 500, 200, 900, 600);
        ward.Area("curtains", 352, 200, 222, 640).Says(Line(28));
        ward.Area("bedside table", 1062, 632, 84, 124).Says("Pell_L7_Bedside");
        ward.Area("breakfast trolley", 1450, 590, 380, 400).Says("Pell_L7_Breakfast").Refuses("Pell_L7_NoPorridge", Syringe);
        ward.Area("porridge", 1520, 566, 196, 136).Says("Pell_L7_Trolley").Refuses("Pell_L7_NoPorridge", Syringe);
        ward.Area("crayons", 724, 706, 86, 80).Says("Pell_L7_Crayons");
        ward.Area("windows", 724, 86, 472, 172).Says("Pell_L7_Moon");
        Pim();
        Bed();
        Lighthouse();
        AtPantry();
        AtLarder();
        Meal();
        Gate();
    }

    private void Pim()
    {
        var (hungry, fed) = (ward.Part(WardRoom.Pim), ward.Part(WardRoom.PimAfterTheMeal).Hidden());
        // Three areas share this rectangle: the happy Pim, the asking Pim and the open beak. When
        // the script reports ChickFed, the asking one is hidden and the happy one is left to
        // answer.
        var place = SKRectI.Create(1470, 160, 280, 380);
        ward.Area("Pim, happy", place).Says("Pell_L7_PimHappy").Talks();
        var asks = ward.Area("Pim", place);
        asks.Talks();
        asks.Clicked.Calls(script.BoyTextBG3);
        asks.Object.Add<DropRefusal>().Text = "Pell_L7_NotLikeThat";
        beak = ward.Area("open beak", place).Hidden();
        StepsOn(50, beak).Drop(FullSyringe).Says("Pell_L7_OpenBeak").Hides(beak).Started.Calls(script.ThirdCutSceneOn);
        script.ChickFed.Hides(asks, hungry).Shows(fed);
    }

    private void Meal()
    {
        var meal = Container(0, Syringe, ThingPanel.Ground);
        var fill = StepsIn(19, meal, inOrder: true);
        var full = Empties(Syringe, meal.Collectable(FullSyringe, ThingPanel.SyringeFull).Hidden());
        var (pulled, empty) = (meal.Part(ThingPanel.SyringePulled).Hidden(), meal.Part(ThingPanel.SyringeEmpty).Touchable());
        fill.Click(empty).Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Vanish(empty).Appear(pulled));
        // The steps are in order, so mash brought before the plunger is pulled gets
        // Pell_L7_PullFirst instead.
        fill.Drop(Mash, SKRectI.Create(130, 300, 1000, 280)).Says(Line(21)).SaysFirst("Pell_L7_PullFirst")
            .Sounds(ClinicSounds.Gulp)
            .Plays(0.8f, clip => clip.Appear(full))
            .Hides(pulled).Shows(beak).Completed.Says("Pell_L7_SyringeFull");
    }
}
