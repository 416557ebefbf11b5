/*
 * Joins the story of level 25 to script: Story gives the rooms their music, makes the speakers and
 * stores the scenes that other methods of this class build. The speakers come first because scenes
 * take them as arguments, in the order of their lines, and a member such as Worried chooses the
 * face for one line.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level25;

// What is told: a road that takes two hours, the first question of a life, a sky full of lights, and a lock that was never locked.
public sealed partial class Level25Scene
{
    private void Story()
    {
        AllTasks(LastTasks.All);
        // Room and piece are matched by position: bay gets Rooms[0] and cliff Rooms[4]. Keep both
        // lists in the same order; a sixth room without a sixth piece would run past the end of
        // the array.
        foreach (var (i, room) in new SceneObject[] { bay, hall, store, control, cliff }.Index())
            Music(LastMusic.Rooms[i], fadeSeconds: 2).SetParent(room, keepPlace: false);
        var (velmira, mum, father, grandfather) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_Common_Mom", Cast.Mum), Person("Pell_Common_Tavrin", Cast.Tavrin), Person("Pell_Common_Aldous", Cast.Aldous));
        var (maltrave, dorric, oriska) = (Person("Pell_L24_Char_2", Cast.Maltrave), Person("Pell_L24_Char_1", Cast.Dorric), Person("Pell_Common_Oriska", Cast.Oriska));
        var (sela, quorl, driver) = (Person("Pell_L25_Sela", Cast.Sela), Person("Pell_L23_Quorl_1", Cast.Quorl), Person("Pell_L6_Char_Driver", Cast.Driver));

        // She has the same name key as mum and another portrait, so both speak as one person.
        var mumHasTime = Person("Pell_Common_Mom", Cast.Mum, portrait: Cameo.Of("mum-without-the-receiver", Cast.Mum with { Body = Puppets.MumHasTime }, Feeling.Glad));          // once she has hung up

        script.startingCanvas = Opening("Pell_L25_Start", BeforeDawn.Ground, script.StartGame, BeforeDawn.Truck, BeforeDawn.GreenLamp);
        script.StartingScene = TheTruckCoughs(dorric.Worried, velmira.Worried, dorric, velmira.Stern, father.Glad);
        script.Ramp = DownToTheShutters();
        script.Farewell = HomeByRoad(father.Surprised, velmira, father.Glad, velmira.Worried, father.Glad);
        script.SCBmiddleScene = TwoYellowLights(velmira.Glad);
        script.AtTheGate = AManInAGate(maltrave.Stern, velmira.Worried, maltrave.Stern, velmira.Stern);
        script.Question = TheFirstQuestion(
            [maltrave.Surprised, velmira.Stern, maltrave.Worried, velmira.Worried, maltrave.Stern, velmira, maltrave.Worried, velmira, maltrave.Worried],
            [velmira.Glad, maltrave.Surprised, velmira.Worried]);
        script.Flare = TheFlare();
        // Positions count in these arrays. TheLongTable gives late[0] and late[1] a talk of their
        // own with film after each, and the remaining three share the last talk.
        script.Ending =
        [
            OneParachute(maltrave.Worried, velmira.Glad, maltrave.Surprised, velmira.Glad),
            SelaWakes([oriska.Stern, maltrave.Worried], [sela.Surprised, maltrave.Glad, sela.Surprised, velmira.Glad, quorl.Glad]),
            TheLongTable([maltrave.Worried, driver.Glad, mum], [father.Glad, mumHasTime, grandfather.Glad, maltrave.Glad, grandfather.Glad]),
            OneLockIsLeft(velmira.Worried, mumHasTime),
            ThankYouLock(velmira.Glad),
        ];
    }
}
