using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level23;

// The dressing waggon: a list of guests on a flat tablet, and a mirror.
public sealed partial class Level23Scene
{
    private Solving mountain = null!;
    private MiniGame dressUp = null!;

    private void Waggon()
    {
        waggon.Way("to the forest gate", gate, 200, 330, 110, 520);
        var steamer = ZoomShot(32, waggon.Area("steamer", 320, 430, 210, 250), Blank.View("steamer-view"));
        steamer.Collectable(Charger, Blank.Part("charger", 200));
        steamer.Collectable(GroundCoffee, Blank.Part("coffee-tin", 500));
        steamer.Collectable(HotWater, Blank.Part("kettle", 800));

        var hatBox = ZoomShot(33, waggon.Area("hat box", 560, 760, 180, 130), Blank.View("hat-box-view"));
        var untie = StepsIn(33, hatBox);
        var (flat, bow) = (hatBox.Collectable(FlatTablet, Blank.Part("flat-tablet")).Hidden(), hatBox.Part(Blank.Part("bow")));
        untie.Click(bow).Hides(bow).Shows(flat);

        var socket = ZoomShot(34, waggon.Area("socket", 1390, 650, 110, 120), Blank.View("socket-view"));
        var charge = StepsIn(32, socket, inOrder: true);
        var tablet = socket.Collectable(Tablet, Blank.Part("tablet", 900)).Hidden();
        charge.Drop(Charger, Blank.Part("plug", 300)).Says(Line(48));
        charge.Drop(FlatTablet, Blank.Part("cable", 600)).Says(Line(49)).SaysFirst(Line(73)).Shows(tablet);

        var glass = InnerPanel(5, Tablet, Blank.View("tablet-panel"));
        glass.Opened.Says(Line(50));
        var list = glass.Part(Blank.Part("list-of-guests")).Hidden();
        mountain = Riddle(2, glass, new MountainLine(), tips: 2);
        mountain.Manager.CanShowSolvingCanvas = true;
        mountain.Solved.Calls(script.BG6tabSolvingHasCompleted);
        var lit = StepsOn(36, glass.Group("lit glass")).Automatic().Hides(mountain).Shows(list);
        lit.Started.Says(Line(51));
        Mirror(lit);
        ForTheBall();
        TapDecoration(waggon.Part(Blank.Part("dead-bulb", 1110, 260, 50, 60)), ShakeEffect.ShakeRotation, InterfaceSounds.SmallClick);
    }

    /// <summary>Eight things for one evening. They end in one basket.</summary>
    private void ForTheBall()
    {
        var trunk = ZoomShot(38, waggon.Area("trunk", 1130, 790, 210, 140), Blank.View("trunk-view"));
        var open = StepsIn(35, trunk);
        var (ribbon, puff) = (trunk.Collectable(Ribbon, Blank.Part("ribbon", 300)).Hidden(), trunk.Collectable(Puff, Blank.Part("powder-puff", 600)).Hidden());
        var lid = trunk.Part(Blank.Part("trunk-lid", 900));
        open.Click(lid).Hides(lid).Shows(ribbon, puff);

        Collectable[] wanted =
        [
            ZoomShot(35, waggon.Area("hat stand", 590, 290, 130, 300), Blank.View("hat-stand-view")).Collectable(FacePaint, Blank.Part("face-paint")),
            ZoomShot(36, waggon.Area("sewing table", 1220, 480, 150, 190), Blank.View("sewing-table-view")).Collectable(Pins, Blank.Part("pins")),
            waggon.Collectable(Fan, Blank.Part("fan", 650, 620, 90, 90)), waggon.Collectable(Gloves, Blank.Part("gloves", 1230, 700, 100, 70)),
            ZoomShot(37, waggon.Area("shoe rack", 780, 800, 210, 110), Blank.View("shoe-rack-view")).Collectable(Shoes, Blank.Part("shoes")),
            waggon.Collectable(Comb, Blank.Part("comb", 1390, 800, 110, 70)), ribbon, puff,
        ];
        foreach (var (i, piece) in wanted.Index())
            piece.Taken.Calls(script.BG6CollectAllMackubItems, $"CollectItems{i + 1}");
        waggon.Collectable(Cape, Blank.Part("cape", 1420, 250, 140, 330));
    }

    private void Mirror(Step listIsSeen)
    {
        var mirror = ZoomShot(41, waggon.Area("mirror", 840, 230, 330, 420), Blank.View("mirror-view"));
        var dress = StepsIn(39, mirror);
        var drawers = mirror.Part(Blank.Part("drawers", 900)).Hidden();
        mirror.Area("empty clip", 900, 60, 160, 200).Says(Line(71));
        listIsSeen.Shows(mirror.Part(Blank.Part("eighth-guest", 900, 60, 160, 200)).Says(Line(51)).Hidden());
        dress.Drop(Basket, Blank.Part("empty-table", 200)).Says(Line(52)).Refuses(Line(72), FacePaint, Pins, Fan, Gloves, Shoes, Comb, Ribbon, Puff)
            .Started.Calls(script.BG6IsDroppedAllObjectsIntheMinigameZoom, "BG6BasketDropped");
        dress.Drop(Cape, Blank.Part("dummy", 550)).Says(Line(53)).Started.Calls(script.BG6IsDroppedAllObjectsIntheMinigameZoom, "BG6CapeDropped");
        dressUp = MiniGame(1, drawers, Blank.View("dress-up-ground"), new DressUpGame()).Tips("Pell_L23_Hint_Dress", "Pell_L23_Hint_Dress_2");
        dressUp.Manager.OnMiniGameCompleted.Calls(script.BG6MinigameHasCompleted);
        listIsSeen.Shows(dressUp.Part(Blank.Part("picture-of-the-eighth-guest", 60, 40, 160, 200)).Hidden());
        script.DressUpButton = drawers.Object;
        script.BG6MinigameState.Hides(mirror).Shows(owl);
    }

    private void WaggonItems()
    {
        Item(Charger, Blank.Icon("Charger"));
        Item(FlatTablet, Blank.Icon("FlatTablet"));
        Item(Cape, Blank.Icon("Cape"));
        Item(Tablet, Blank.Icon("Tablet"));
        Item(FacePaint, Blank.Icon("FacePaint"));
        Item(Pins, Blank.Icon("Pins"));
        Item(Fan, Blank.Icon("Fan"));
        Item(Gloves, Blank.Icon("Gloves"));
        Item(Shoes, Blank.Icon("Shoes"));
        Item(Comb, Blank.Icon("Comb"));
        Item(Ribbon, Blank.Icon("Ribbon"));
        Item(Puff, Blank.Icon("Puff"));
        Item(Basket, Blank.Icon("Basket"));
        Item(GroundCoffee, Blank.Icon("GroundCoffee"));
        Item(HotWater, Blank.Icon("HotWater"));
    }
}
