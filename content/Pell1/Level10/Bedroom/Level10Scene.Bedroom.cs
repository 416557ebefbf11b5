using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

// Coffee first: a number, a polite voice, a red cup.
public sealed partial class Level10Scene
{
    private Thing toBreakfast = null!;
    private Solving telephone = null!;

    private void Bedroom()
    {
        bedroom.Area("carpet", 290, 896, 1250, 122).Says("Pell_L10_Carpet");
        bedroom.Area("curtains", 1023, 84, 370, 516).Says("Pell_L10_Curtains");
        bedroom.Area("lower bedside drawer", 928, 718, 166, 72).Says("Pell_L10_LowerDrawer");
        bedroom.Area("bed", 500, 385, 430, 300).Says(Line(7));
        bedroom.Area("rose lamp", 1034, 440, 90, 172).Sounds(InterfaceSounds.SwitchUp).Says("Pell_L10_Lamp");
        bedroom.Area("suitcase", 558, 776, 250, 152).Says(Line(8));
        bedroom.Area("wet window", 1110, 150, 230, 290).Says(Line(9));
        bedroom.Area("Button on the wardrobe", 444, 165, 120, 130).Talks().Says(Line(10));
        bedroom.Area("wardrobe", 440, 300, 154, 380).Says("Pell_L10_Wardrobe");
        bedroom.Area("chest of drawers", 1377, 592, 222, 195).Says("Pell_L10_Chest");
        bedroom.Area("armchair", 1102, 615, 203, 225).Says("Pell_L10_Armchair");
        bedroom.Area("round table", 1305, 728, 130, 120).Says("Pell_L10_RoundTable");
        bedroom.Area("mirror", 195, 262, 66, 190).Says("Pell_L10_Mirror");
        bedroom.Area("shut door", 1684, 200, 148, 660).Says(Line(2));
        toBreakfast = LeadsOn(bedroom.Way("down to breakfast", breakfast, 1684, 200, 148, 660), -90).Hidden();
        toBreakfast.Sounds(HouseSounds.DoorOpen).Clicked.Calls(script.BG2_DialoguePanelOn);
        Dust(bedroom, 600, 300, 800, 600);

        var washstand = ZoomShot(0, bedroom.Area("washstand", 215, 460, 200, 360), Washstand.Ground);
        washstand.Area("white pot", 620, 214, 370, 300).Says("Pell_L10_WhitePot");
        var pull = Sequence(38, washstand);
        washstand.Collectable(Carafe, Washstand.Carafe).Hides(bedroom.Part(Level10Paintings.CarafeOnTheWashstand));
        var handkerchief = washstand.Collectable(Handkerchief, Washstand.Handkerchief).Hidden();
        handkerchief.Taken.Calls(script.LookAtHandkerchief);
        var drawer = washstand.Part(Washstand.Drawer);
        pull.Click(drawer).Sounds(HouseSounds.DrawerOpen).Plays(0.6f, clip => clip.Show(handkerchief.Holder.Object).Vanish(drawer)).Hides(drawer).Shows(handkerchief);
        RoomService();
        CoffeeMachine();
        AtSmallTable();
    }

    private void RoomService()
    {
        ZoomShot(1, bedroom.Area("bedside drawer", 938, 628, 148, 92), PhoneCard.Ground).Opened.Calls(script.BG1_Solving1ClueViewed);
        var set = ZoomShot(3, bedroom.Area("telephone", 912, 540, 120, 84), TelephoneView.Ground);
        telephone = Riddle(1, set, new TelephonePad(), tips: 0);
        telephone.Object.Hide();
        var noNumber = set.Area("no number yet", 250, 60, 760, 760).Says("Pell_L10_NoNumber");
        set.Greets(Line(1), of: noNumber).Greets(Play("Phone"));
        telephone.Manager.OnSolvingCompleted.Calls(script.BG1_MobileSolvingComplete);
        script.Calls = telephone.Object.GetBelow<CodeBoard>(includeHidden: true)!;
        script.Calls.Refused.Calls(script.AnswerWrongNumber);
        (script.bg1_SolvingOne, script.telephoneSolvingManager) = (telephone.Object, telephone.Manager);
        script.bg1_solvingBlockText = noNumber.Object;

        // A polite voice. Then a knock, a bow in the gap of the door, and over the bow a hat.
        var receiver = ZoomShot(7, bedroom.Area("receiver", 912, 540, 120, 84).Hidden(), ReceiverView.Ground);
        var cord = receiver.Part(ReceiverView.Cord).Object;
        cord.Box!.MovePivot(new(0.2f, 0));
        Sequence(3, receiver).Automatic().Plays(4, clip =>
        {
            for (var i = 0; i < 8; i++)
                clip.Turn(cord, i % 2 == 0 ? 5 : -5, i * 0.5f, i * 0.5f + 0.5f, Ease.InOutSine);
            clip.At(0.1f, Sound(HouseSounds.Telephone).Play).At(1.2f, Hub.ShowAlphaText, Line(5));
        });
        var waiter = bedroom.Part(Level10Paintings.WaiterAtTheDoor).Hidden();
        var load = bedroom.Group("trolley and what is on it");
        load.Part(Level10Paintings.Trolley);
        var (tin, cup) = (load.Part(Level10Paintings.TinOnTheTrolley), load.Part(Level10Paintings.CupOnTheTrolley));
        load.Area("his trolley", 1500, 580, 250, 300).Says("Pell_L10_Trolley");
        load.Object.Add<Group>();
        load.Object.Hide();
        Thing cart = load;
        var trolley = ZoomShot(2, bedroom.Area("trolley", 1500, 580, 250, 300).Hidden(), TrolleyView.Ground);
        trolley.Area("peppermint", 555, 530, 150, 130).Says("Pell_L10_Peppermint");
        trolley.Collectable(CoffeeTin, TrolleyView.Tin).Hides(tin);
        trolley.Collectable(RedCup, TrolleyView.Cup).Hides(cup).Taken.Calls(Hub.ShowAlphaText, Line(11));
        var place = cart.Object.Box!.Offset;
        Sequence(0, bedroom.Group("at the door")).Automatic().Plays(4.4f, clip => clip
            .At(0.1f, Sound(InterfaceSounds.WoodKnock).Play).At(0.45f, Sound(InterfaceSounds.WoodKnock).Play).At(0.9f, Sound(HouseSounds.DoorOpen).Play)
            .Appear(waiter, 0.9f, 1.3f).Move(cart.Object, place + new Vector2(260, 0), until: 0).Appear(cart, 1.3f, 1.6f).Move(cart.Object, place, 1.3f, 2.4f).At(1.6f, Hub.ShowAlphaText, Line(6))
            .Fade(waiter.Object, 0, 3.8f, 4.2f).At(3.9f, Sound(HouseSounds.DoorShut).Play)).Shows(cart, trolley);
    }

    private void CoffeeMachine()
    {
        var (openings, emptyInRoom, fullInRoom) = (bedroom.Part(Level10Paintings.OpeningsOfTheMachine).Hidden(), bedroom.Part(Level10Paintings.EmptyPotInTheMachine), bedroom.Part(Level10Paintings.PotInTheMachine).Hidden());
        var machine = ZoomShot(5, bedroom.Area("coffee machine", 1410, 392, 150, 196), CoffeeMachineView.Ground);
        var brew = Sequence(1, machine, inOrder: true);
        var inside = new[] { CoffeeMachineView.Coffee, CoffeeMachineView.Water, CoffeeMachineView.Filter }.Select(part => machine.Part(part).Hidden()).ToList();
        var doors = machine.Part(CoffeeMachineView.Doors);
        machine.Part(CoffeeMachineView.Lid).Says("Pell_L10_Knob");
        var lid = machine.Group("lid");
        var knob = lid.Part(CoffeeMachineView.Lid).Hidden();
        script.coffeMachineCloseBtn = knob.Object;
        var steam = Steam(machine, 560, 330, 160, 200).Hidden();
        var emptyPot = machine.Part(CoffeeMachineView.EmptyPot).Says("Pell_L10_EmptyPot");
        var pot = machine.Collectable(Pot, CoffeeMachineView.Pot).Hidden().Hides(fullInRoom);
        brew.Click(doors).Says(Line(0)).Refuses("Pell_L10_PotFirst", RedCup).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Vanish(doors)).Hides(doors).Shows(openings).Started.Calls(script.BG1_MakeCoffeProcessToOrder).Calls(Hub.ShowAlphaText, Line(0));
        foreach (var (opening, item) in new[] { CoffeeTin, Carafe, Handkerchief }.Index())
            brew.Drop(item, CoffeeMachineView.Place(opening)).Says($"Pell_L10_Lacks_{opening}").Refuses("Pell_L10_PotFirst", RedCup).Refuses($"Pell_L10_Opening_{opening}").SaysFirst(Line(0)).Sounds(opening == 1 ? HouseSounds.WaterDrop : HouseSounds.Cloth)
                .Plays(0.5f, clip => clip.Appear(inside[opening])).Shows(inside[opening]).Started.Calls(script.IncreaseCoffeProcessCount);
        brew.Click(knob).Says("Pell_L10_ShutLid").Sounds(PensionSounds.Bubbling).Plays(2.6f, clip =>
        {
            clip.Show(steam.Object, 0.4f).Vanish(inside[1], 0.6f, 2.4f);
            for (var i = 0; i < 10; i++)
                clip.Turn(machine.Object, i % 2 == 0 ? 0.5f : -0.5f, i * 0.22f, i * 0.22f + 0.2f);
            clip.Turn(machine.Object, 0, 2.2f, 2.4f).Appear(pot, 1.6f, 2.4f);
        }).Hides(lid, emptyPot, inside[1], emptyInRoom).Shows(pot, steam, fullInRoom).Completed.Calls(Hub.ShowAlphaText, "Pell_L10_Brewed");
    }

    /// <summary>Nothing to do but drink. The rain goes on.</summary>
    private void AtSmallTable()
    {
        var cup = bedroom.Part(Level10Paintings.CupOnTheSmallTable).Hidden();
        var table = ZoomShot(8, bedroom.Area("small table", 1290, 660, 160, 190).Hidden(), SmallTable.Ground);
        var drink = Sequence(21, table);
        Rain(table.Framed("window", SKRectI.Create(130, 0, 1000, 540)));
        table.Area("car in the rain", 130, 0, 1000, 540).Says(Line(9));
        var steam = table.Part(SmallTable.Steam);
        var full = table.Part(SmallTable.FullCup);
        var washed = table.Collectable(WashedCup, SmallTable.WashedCup).Hidden().Shows(toBreakfast).Hides(cup);
        drink.Click(full).Plays(4, clip => clip.Fade(full.Object, 0, 0.2f, 0.8f).Fade(steam.Object, 0, 0.2f, 0.6f).Appear(washed, 3, 3.8f)).Hides(full, steam).Shows(washed).Completed.Calls(Hub.ShowAlphaText, Line(12));

        var poured = InnerPanel(0, Pot, PotPanel.Ground);
        var pour = Sequence(2, poured);
        var beside = poured.Part(PotPanel.Cup).Hidden();
        pour.Drop(RedCup, PotPanel.PlaceForCup).Says(Line(4)).Sounds(HouseSounds.WaterDrop).Plays(1, clip => clip.Appear(beside)).Shows(beside, cup, table).Completed.Calls(script.BG1_MakeDrinkCoffe);
        NotTogether(CoffeeTin, RedCup, Line(0));
    }
}
