/*
 * Furnishes the dressing waggon and registers its things. Waggon() lays out the talking areas,
 * runs the method for each corner, and gathers the eight wanted pieces from the stands, the trunk
 * and the room into one list for the script. The order matters: AtMirror needs the step that
 * OnTablet returns, and dressUp is only set inside AtMirror.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

// The dressing waggon: a list of guests on a flat tablet, and a mirror that shines for whoever is missing.
public sealed partial class Level23Scene
{
    private void Waggon()
    {
        waggon.Way("to the forest gate", gate, 110, 300, 160, 600);
        var wig = SKRectI.Create(1364, 650, 130, 160);
        foreach (var (i, (name, place)) in new (string, SKRectI)[]
                 {
                     ("costumes", SKRectI.Create(290, 230, 360, 250)), ("gowns", SKRectI.Create(1630, 390, 200, 440)), ("parasol", SKRectI.Create(690, 140, 130, 150)), ("second parasol", SKRectI.Create(1086, 120, 160, 160)),
                     ("more costumes", SKRectI.Create(1260, 230, 210, 270)), ("wig", wig), ("pouf", SKRectI.Create(580, 790, 164, 130)),
                 }.Index())
            waggon.Area(name, place).Says($"Pell_L23_Waggon_{i switch { 3 => 2, 4 => 0, 5 => 3, 6 => 4, _ => i }}");
        var combed = waggon.Area("wig with a comb", wig).Says("Pell_L23_WigWithComb");
        AtHatSteamer();
        AtHatBox();
        AtSocket();
        var listIsSeen = OnTablet();
        var (paint, pins, shoes) = AtThreeStands();
        var (ribbon, puff) = AtTrunk();
        // The position in this list picks the value from ForBall below, so both must keep the same
        // order. The comb is also reached by its number, 5.
        Collectable[] wanted =
            [paint, pins, waggon.Collectable(Fan, WaggonRoom.Fan), waggon.Collectable(Gloves, WaggonRoom.Gloves), shoes, waggon.Collectable(Comb, WaggonRoom.Comb), ribbon, puff];
        foreach (var (i, piece) in wanted.Index())
            piece.Taken.Calls(script.BG6CollectAllMackubItems, LevelManager_23.ForBall[i]);
        // Not among the wanted pieces, so taking it does not report to the script here.
        waggon.Collectable(Cape, WaggonRoom.Cape);
        // Two areas cover the wig. Once the comb is taken the one that mentions it goes, and the
        // plain one is left.
        wanted[5].Hides(combed);
        AtMirror(listIsSeen);
        // Hidden pieces are included, so those not yet on show get their line too. Kind 1 and
        // Value 3 give Pell_L23_Dress_1_3.
        foreach (var thing in dressUp.Object.AllBelow<Pell_Common.Pell_Level_23.MiniGame.Props>(includeHidden: true))
            dressUp.Says(thing.PutOn, $"Pell_L23_Dress_{thing.Kind}_{thing.Value}");
        TapDecoration<TapandPlay_1>(waggon.Part(WaggonRoom.DeadBulb).Refuses("Pell_L23_DeadBulb"), ShakeEffect.Shakevelocity, InterfaceSounds.SmallClick);
    }

    private void WaggonItems()
    {
        Item(Charger, WaggonFinds.Charger);
        Item(FlatTablet, WaggonFinds.FlatTablet, turn: -8);
        Item(Cape, BallDress.Cape);
        Item(Tablet, WaggonFinds.Tablet, turn: -8);
        Item(FacePaint, WaggonFinds.FacePaint.Seen(20, 50));
        Item(Pins, WaggonFinds.Pins);
        Item(Fan, Kit.Finds.Fan);
        Item(Gloves, WaggonFinds.Gloves, turn: 20);
        Item(Shoes, WaggonFinds.DancingShoes);
        Item(Comb, WaggonFinds.Comb, turn: -14);
        Item(Ribbon, WaggonFinds.Ribbon);
        Item(Puff, WaggonFinds.Puff.Seen(-14, 26));
        Item(Basket, WaggonFinds.Basket);
        // Starting at one + 1 registers each pair once and no item with itself; eight ids in a row
        // would give 28 pairs. Whatever id is put between FacePaint and Puff joins in.
        for (var one = FacePaint; one <= Puff; one++)
            for (var other = one + 1; other <= Puff; other++)
                NotTogether(one, other, Line(72));
        Item(GroundCoffee, WaggonFinds.GroundCoffee);
        Item(HotWater, WaggonFinds.HotWater);
    }
}
