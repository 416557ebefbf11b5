/*
 * Sets up the clearing: its way out, its things to click, somebody's kitchen in two states, and
 * the items to be found. Clearing builds from top to bottom and hands what it makes to its
 * helpers: the box from AtWinchBox goes to NetSinks, the hidden hook and strands go to RopeWalk.
 * Two groups lie over the same ground, strange while Ilo hangs and kitchen once he is down, and
 * NetSinks swaps them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

// The clearing: somebody in a net, his kitchen, and a rope-walk.
public sealed partial class Level23Scene
{
    /// <summary>
    /// Clearing fills both before it calls NetSinks, which hides them when the net has come down.
    /// Until then they are null.
    /// </summary>
    private Thing ilo = null!, hangingRope = null!;

    private void Clearing()
    {
        Air(clearing, ClearingSounds.Air);
        clearing.Way("to the cliff", cliff, 170, 480, 130, 330);
        clearing.Area(ClearingRoom.Water).Says("Pell_L23_Brook").Refuses("Pell_L23_Glue", Flour, Bowl, Ladle);
        Glimmer(clearing.Part(ClearingRoom.Fireflies));
        // Hidden here; the first two steps of RopeWalk bring them in, hook before strands.
        var (hook, strands) = (clearing.Part(ClearingRoom.Hook).Hidden(), clearing.Part(ClearingRoom.Strands).Hidden());
        hangingRope = clearing.Part(ClearingRoom.RopeToNet);
        ilo = clearing.Part(ClearingRoom.IloInNet).Talks().Refuses("Pell_L23_Wrong_3", Knife).Refuses("Pell_L23_HangsPolitely");
        ilo.Clicked.Calls(story.StartedTrimbleHumanDialogue);

        var (strange, kitchen) = (clearing.Group("somebody's kitchen"), clearing.Group("Ilo's kitchen"));
        kitchen.Hidden();
        var box = AtWinchBox();
        kitchen.Part(ClearingRoom.FallenNet).Says("Pell_L23_FallenNet");
        kitchen.Part(ClearingRoom.Ilo).Talks().Says(Line(69)).Refuses("Pell_L23_IntoThePot", Mushrooms, Dumplings, Nettles, Herbs, Ladle).Refuses(Line(69));
        // Lies on the same place as Ilo himself, so it stays hidden until AtPot, which is given
        // it, has a use for it.
        var fed = kitchen.Area("Ilo, fed", ClearingRoom.Ilo.Area).Talks().Says("Pell_L23_Ilo_Fed").Refuses("Pell_L23_Ilo_Fed").Hidden();
        TapDecoration(clearing.Part(ClearingRoom.Hen).Says("Pell_L23_Hen"), ShakeEffect.Shakeposition, ClearingSounds.Cluck);
        IlosLarder(Spot);
        BowlPanel();
        AtPot(Spot("pot", SKRectI.Create(816, 600, 210, 260)), fed);
        NetSinks(box, strange, kitchen);
        AtLantern();
        RopeWalk(hook, strands);

        // All of it may be taken once he has been asked.
        Thing Spot(string name, SKRectI place)
        {
            // Two areas share one place. The strange one answers while its group is up; the
            // returned one belongs to kitchen and can't be reached before NetSinks shows that
            // group.
            strange.Area($"strange {name}", place).Says(Line(11)).Refuses(Line(11));
            return kitchen.Area(name, place);
        }
    }

    /// <summary>They come and go, as if somebody breathed.</summary>
    private static void Glimmer(Thing lights)
    {
        var breath = lights.Object.Add<Animator>();
        breath.Entry = "glimmer";
        // The loop has no jump because second 5 ends as second 0 begins, at 0.35 and unshifted.
        // The lights are full from 2.2 to 2.4 and farthest away at 2.5.
        breath.Clip("glimmer", 5).Looping().Fade(lights, 0.35f, 0, 0).Shift(lights, 0, 0, 0, 0).Fade(lights, 1, 0, 2.2f, Ease.InOutSine).Shift(lights, 14, 16, 0, 2.5f, Ease.InOutSine).Fade(lights, 0.35f, 2.4f, 5, Ease.InOutSine).Shift(lights, 0, 0, 2.5f, 5, Ease.InOutSine);
    }

    private void ClearingItems()
    {
        Item(Wax, ClearingFinds.Wax);
        Item(Rope, ClearingFinds.Rope);
        Item(Bowl, ClearingFinds.WoodenBowl);
        Item(Flour, ClearingFinds.Flour);
        Item(Herbs, ClearingFinds.Herbs, turn: 24);
        Item(Staff, ClearingFinds.Staff, turn: 45);
        Item(Wheel, ClearingFinds.Wheel);
        Item(Ladle, ClearingFinds.Ladle, turn: 38);
        Item(Milk, ClearingFinds.Milk);
        Item(Dumplings, ClearingFinds.Dumplings);
    }
}
