using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.CloseUps;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The ward: one bed, one patient, and she has feathers.
public sealed partial class Level07Scene
{
    private Thing upper = null!, lower = null!, search = null!, intoRecords = null!, beak = null!;
    private Solving pantryLock = null!, gateLock = null!;

    private void Ward()
    {
        Dust(ward, 500, 200, 900, 600);
        ward.Area("curtains", 352, 200, 222, 640).Says(Line(28));
        ward.Area("bedside table", 1062, 632, 84, 124).Says("Pell_L7_Bedside");
        ward.Area("windows", 724, 86, 472, 172).Says("Pell_L7_Moon");
        Pim();
        Bed();
        Lighthouse();
        Pantry();
        Meal();
        Gate();
    }

    private void Pim()
    {
        var (hungry, fed) = (ward.Part(Level07Paintings.Pim), ward.Part(Level07Paintings.PimAfterTheMeal).Hidden());
        var place = SKRectI.Create(1470, 160, 280, 380);
        ward.Area("Pim, happy", place).Says("Pell_L7_PimHappy").Talks();
        var asks = ward.Area("Pim", place);
        asks.Talks();
        asks.Clicked.Calls(script.BoyTextBG3);
        asks.Object.Add<DropRefusal>().Text = "Pell_L7_NotLikeThat";
        beak = ward.Area("open beak", place).Hidden();
        Sequence(50, beak).Drop(FullSyringe).Says("Pell_L7_OpenBeak").Hides(beak).Started.Calls(script.ThirdCutSceneOn);
        script.ChickFed.Hides(asks, hungry).Shows(fed);
    }

    private void Bed()
    {
        ward.Area("made bed", 846, 506, 210, 240).Says(Line(27));
        var bed = ZoomShot(15, ward.Area("small bed", 846, 506, 210, 240), Level07Paintings.SmallBed);
        bed.Greets(Line(27));
        var lift = Sequence(15, bed);
        var key = bed.Collectable(WindingKey, Level07Paintings.BedKey).Hidden();
        var pillow = bed.Part(Level07Paintings.BedPillow);
        lift.Click(pillow).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(key, until: 0.1f).Move(pillow.Object, pillow.Object.Box!.Offset + new Vector2(0, 300), 0, 0.6f).Vanish(pillow, 0.3f)).Hides(pillow).Shows(key);
    }

    /// <summary>In red light red crayon vanishes, and the green one can be read.</summary>
    private void Lighthouse()
    {
        ward.Area("red and green crayon", 800, 280, 330, 200).Says(Line(19));
        var drawings = ward.Part(Level07Paintings.DrawingsInRedLight).Hidden();
        var wall = ZoomShot(17, ward.Area("tiled wall", 800, 280, 330, 200).Hidden(), Level07Paintings.CrayonWall).Stays();
        wall.Opened.Calls(script.TurnTheLight);
        var shine = Sequence(17, wall);
        (upper, lower) = (Drawing(CrayonWall.Upper, Level07Paintings.UpperInRed, script.SolvingCLueViewedBG3), Drawing(CrayonWall.Lower, Level07Paintings.LowerInRed, script.SolvinClueViewedBG32));

        ward.Area("glowing lighthouse", 1066, 440, 80, 180).Says("Pell_L7_LampTurns");
        var lamp = ZoomShot(16, ward.Area("lighthouse lamp", 1060, 440, 90, 190), Level07Paintings.Lamp);
        var wind = Sequence(16, lamp);
        var lit = lamp.Part(Level07Paintings.LampLit).Hidden();
        var key = lamp.Part(Level07Paintings.LampKey).Hidden();
        wind.Drop(WindingKey, SKRectI.Create(500, 630, 260, 190)).Says(Line(18)).Sounds(HouseSounds.KeyInLock).Plays(0.5f, clip => clip.Appear(key)).Shows(key);
        wind.Click(key).Sounds(HouseSounds.GearTurns).Plays(1.8f, clip =>
        {
            for (var i = 0; i < 4; i++)
                clip.Turn(key.Object, -180 * (i + 1), i * 0.4f, i * 0.4f + 0.34f, Ease.InOutSine);
            clip.Appear(lit, 1.1f, 1.6f).At(0.6f, Sound(HouseSounds.GearTurns).Play);
        }).Hides(lamp).Shows(lit, drawings, wall).Started.Calls(script.SwitchOn);

        Thing Drawing(SKRect place, Painting inRed, Action seen)
        {
            var light = wall.Part(inRed).Hidden();
            var touch = wall.Area($"crayon at {place.Top}", SKRectI.Round(place));
            shine.Click(touch).Sounds(HouseSounds.LampOn).Plays(0.6f, clip => clip.Appear(light)).Hides(touch).Shows(light).Started.Calls(seen);
            return touch;
        }
    }

    private void Pantry()
    {
        var place = SKRectI.Create(1208, 306, 188, 446);
        var roomOpen = ward.Part(Level07Paintings.PantryOpen).Hidden();
        ward.Area("searched pantry", place).Says("Pell_L7_PantryDone");
        var cupboard = ZoomShot(20, ward.Area("pantry", place), Level07Paintings.Pantry).Stays();
        var open = Sequence(18, cupboard);
        var jars = cupboard.Area("jars and tins", 60, 40, 1140, 780).Says("Pell_L7_Jars").Hidden();
        search = cupboard.Area("shelves", 60, 40, 1140, 780).Hidden();
        var syringe = cupboard.Collectable(Syringe, Level07Paintings.PantrySyringe).Hidden().Shows(search);
        var doors = cupboard.Part(Level07Paintings.PantryDoors);
        var wheels = ZoomShot(18, cupboard.Area("pantry wheels", 300, 200, 660, 460), Level07Paintings.Pantry);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Appear(syringe, until: 0.1f).Vanish(doors, 0.2f)).Hides(doors, wheels).Shows(syringe, jars);
        wheels.Part(Level07Paintings.PantryDoors);
        wheels.Opened.Calls(script.SolvingBG3Text);
        var keypad = new PantryKeypad();
        pantryLock = Riddle(5, wheels, keypad, tips: 10).Lacks("Pell_L7_NoCode_Pantry");
        keypad.Board.OnCompleted.Calls(script.Solving1COmpletedBG3);
        script.Solving1BG3 = keypad.Board;
        script.PantryOpen.Shows(roomOpen);
        script.MashFound.Hides(cupboard, search);

        var shelves = Search(1, "HiddenGameCompleted", search, Level07Paintings.Larder);
        shelves.Group(Wanted(Level07Paintings.FindEgg, "egg", 0), Wanted(Level07Paintings.FindOats, "sheaf-of-rice", 1), Wanted(Level07Paintings.FindCarrot, "carrot", 2), Wanted(Level07Paintings.FindPear, "pear", 3));
        shelves.Group(Wanted(Level07Paintings.FindBowl, "bowl-with-spoon", 4), Wanted(Level07Paintings.FindFork, "fork-and-knife", 5), Wanted(Level07Paintings.FindSpoon, "spoon", 6),
            (Level07Paintings.FindScales, ItemIcon.Of($"{Level07Paintings.FindScales.Name}-icon", CloseUps.Larder.Scales), "7"), Wanted(Level07Paintings.FindBottle, "baby-bottle", 8));
        shelves.Completed.Calls(script.SyringBottleCollected);
        search.Clicked.Calls(Hub.ShowAlphaText, "Pell_L7_MakesAMash");
        script.HiddenGameManager = shelves.Manager;

        static (Painting, Painting, string) Wanted(Painting thing, string icon, int number) => (thing, ItemIcon.Of($"{thing.Name}-icon", new(icon)), $"{number}");
    }

    private void Meal()
    {
        var meal = Container(0, Syringe, Level07Paintings.Velvet);
        var fill = Sequence(19, meal, inOrder: true);
        var full = Empties(Syringe, meal.Collectable(FullSyringe, Level07Paintings.SyringeFull).Hidden());
        var (pulled, empty) = (meal.Part(Level07Paintings.SyringePulled).Hidden(), meal.Part(Level07Paintings.SyringeEmpty).Touchable());
        fill.Click(empty).Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Vanish(empty).Appear(pulled)).Hides(empty).Shows(pulled);
        fill.Drop(Mash, SKRectI.Create(130, 300, 1000, 280)).Says(Line(21)).SaysFirst("Pell_L7_PullFirst").Sounds(ClinicSounds.Gulp).Plays(0.8f, clip => clip.Appear(full)).Hides(pulled).Shows(full, beak)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L7_SyringeFull");
    }

    /// <summary>It bites, and it has no keyhole. Its key has teeth.</summary>
    private void Gate()
    {
        var place = SKRectI.Create(206, 200, 190, 740);
        var (bars, open) = (ward.Part(Level07Paintings.GateBars), ward.Part(Level07Paintings.GateOpen).Hidden());
        intoRecords = LeadsOn(ward.Way("into the records room", records, place.Left, place.Top, place.Width, place.Height), 0).Hidden();
        var teeth = ZoomShot(19, ward.Area("gate", place), Level07Paintings.GateTeeth);
        teeth.Greets(Line(20));
        var keypad = new TeethKeypad();
        gateLock = Riddle(6, teeth, keypad, tips: 12).Lacks("Pell_L7_NoCode_Teeth");
        keypad.Board.OnCompleted.Calls(script.BG4DoorOpen);
        script.NumberSolvingBG3 = keypad.Board;
        Sequence(20, ward.Group("gate opens")).Automatic().Sounds(ClinicSounds.BarsSlide).Plays(1.6f, clip => clip.Vanish(bars, 0.2f, 1.4f).Appear(open, 0.4f, 1.5f)).Hides(teeth, bars).Shows(open, intoRecords)
            .Completed.Calls(Hub.ShowAlphaText, Line(38));
        InnerPanel(8, GateKey, Level07Paintings.Velvet).Part(Level07Paintings.GateKey);
    }
}
