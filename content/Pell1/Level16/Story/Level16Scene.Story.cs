using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

// What is told: a ship leaves, eight people find the sun, Mum rings, and somebody has breakfast.
public sealed partial class Level16Scene
{
    private void Story()
    {
        AllTasks(
            (ItemIcon.Of("red-door-task", new Sculpture(IceClay.Door)), ItemIcon.Of("red-door-done", Finds.Soup)),
            (ItemIcon.Of("card-task", StationCards.Guest), ItemIcon.Of("card-done", HouseFinds.FreeCard)),
            (ItemIcon.Of("doorstep-task", Animals.PolarBear), ItemIcon.Of("doorstep-done", HouseFinds.Breakfast)));
        foreach (var (room, piece) in new (SceneObject, Piece)[]
            { (front, StationMusic.Midnight), (hut, StationMusic.Waltz), (corridor, StationMusic.Waltz), (cardRoom, StationMusic.MusicBoxWaltz), (store, StationMusic.Midnight), (laboratory, StationMusic.Waltz) })
            Music(piece, fadeSeconds: 2).SetParent(room, keepPlace: false);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.EndCut);
        script.Dialogues = Dialogues;
        script.opening = Opening("Pell_L16_Start", ShipLeaves.Ground, script.Arrive, ShipLeaves.Ship, ShipLeaves.LooksAfterIt);
        script.startCutScene = Arrival();
        script.smokeCut = SmokeFilm();
        script.endCut = BreakfastOutside();
        script.EndText = Paper("Pell_L16_End", script.LevelOnEnd);

        var (velmira, mum) = (Person("Pell_Common_Velmira", Cast.Velmira), Behind(Person("Pell_Common_Mom", Cast.Mum), HomeSounds.GoatsBell));
        var pilot = Person("Pell_L16_Pilot", new(new(224, 74, 58), Silhouette.Woman) { Body = IcePilot.Herself });
        Talk(0, mum, velmira.Surprised, mum, velmira.Glad, mum, velmira.Worried, mum, velmira.Glad, mum, velmira.Stern).Calls(script.HangUp);
        Talk(10, pilot.Surprised, velmira.Glad, pilot, velmira, pilot, velmira.Glad).Calls(script.ShowEndText);
    }
}
