using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level25;

// What is told: a road that takes two hours, the first question of a life, a sky full of lights, and a lock that was never locked.
public sealed partial class Level25Scene
{
    private void Story()
    {
        AllTasks(LastTasks.All);
        foreach (var (i, room) in new SceneObject[] { bay, hall, store, control, cliff }.Index())
            Music(LastMusic.Rooms[i], fadeSeconds: 2).SetParent(room, keepPlace: false);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.OnEndScene);
        var (velmira, mum, father, grandfather) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_Common_Mom", Cast.Mum), Person("Pell_Common_Tavrin", Cast.Tavrin), Person("Pell_Common_Aldous", Cast.Aldous));
        var (maltrave, dorric, oriska) = (Person("Pell_L24_Char_2", Cast.Maltrave), Person("Pell_L24_Char_1", Cast.Dorric), Person("Pell_Common_Oriska", Cast.Oriska));
        var (sela, quorl, driver) = (Person("Pell_L25_Sela", Cast.Sela), Person("Pell_L23_Quorl_1", Cast.Quorl), Person("Pell_L6_Char_Driver", Cast.Driver));

        script.startingCanvas = Opening("Pell_L25_Start", BeforeDawn.Ground, script.StartGame, BeforeDawn.Truck, BeforeDawn.GreenLamp);
        script.StartingScene = TheTruckCoughs(dorric, velmira, dorric, velmira, father);
        script.Farewell = HomeByRoad(father, velmira, father, velmira, father);
        script.SCBmiddleScene = TwoYellowLights(velmira);
        script.AtTheGate = AManInAGate(maltrave, velmira, maltrave, velmira);
        script.Question = TheFirstQuestion([maltrave, velmira, maltrave, velmira, maltrave, velmira, maltrave, velmira, maltrave], [velmira, maltrave, velmira]);
        script.Flare = TheFlare();
        script.Ending =
        [
            OneParachute(maltrave, velmira, maltrave, velmira),
            SelaWakes([oriska, maltrave], [sela, maltrave, sela, velmira, quorl]),
            TheLongTable([maltrave, driver, mum], [father, mum, grandfather, maltrave, grandfather]),
            OneLockIsLeft(velmira, mum),
            ThankYouLock(velmira),
        ];
    }
}
