using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The yard: a piano on the crane, and three drops for a lock.
public sealed partial class Level03Scene
{
    private Thing toPassage = null!, insideOfBag = null!;

    private void Yard()
    {
        var emptyBag = yard.Part(Level03Paintings.OldBag).Hidden();
        emptyBag.Clicked.Calls(script.TextBag);
        script.EmptyBag = emptyBag.Object;
        yard.Collectable(OldBag, Level03Paintings.OldBag);
        SearchBag();

        yard.Area("door behind the piano", 1160, 320, 220, 470).Says(Line(0));
        var open = yard.Part(Level03Paintings.DoorOpen).Hidden();
        toPassage = LeadsOn(yard.Way("side door", passage, 1160, 320, 220, 470), 0).Hidden();
        script.BG2Button.AddRange([open.Object, toPassage.Object]);
        var seized = ZoomShot(3, yard.Area("seized door", 1160, 320, 220, 470).Hidden(), Level03Paintings.SeizedLock);
        Sequence(4, seized).Drop(Syringe, SKRectI.Create(520, 440, 220, 260)).Later().SaysFirst(Line(4)).Refuses(Line(6)).Hides(seized).Shows(injection).ThenCloses(0.2f)
            .Started.Calls(script.NumberBagsyringe);
        var dry = seized.Area("empty syringe", 520, 440, 220, 260).Says(Line(4));

        var (piano, lifted) = (yard.Part(Level03Paintings.Piano), yard.Part(Level03Paintings.PianoInTheAir).Hidden());
        TapDecoration(lifted, ShakeEffect.ShakeRotation, QuaySounds.PianoHangs);
        var idle = yard.Area("lever of the empty hook", 440, 640, 120, 160).Says(Line(1));
        var lever = yard.Area("crane lever", 440, 640, 120, 160).Hidden();
        var legs = ZoomShot(1, yard.Area("piano before the door", 1060, 560, 410, 260), Level03Paintings.PianoLegs);
        legs.Area("hook", 580, 0, 120, 200).Says(Line(1));
        var strapped = legs.Part(Level03Paintings.PianoLegsStrap).Hidden();
        Sequence(2, legs).Drop(Strap, SKRectI.Create(180, 160, 900, 500)).Says(Line(0)).Refuses(Line(2)).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(strapped)).Hides(legs, idle).Shows(strapped, lever).ThenCloses(1.2f);
        Sequence(6, yard.Group("crane")).Click(lever).Sounds(QuaySounds.PianoRises)
            .Plays(2.6f, clip => clip.Vanish(piano, 0.2f, 1.4f).Appear(lifted, 1.2f, 2.4f)).Hides(lever, piano).Shows(lifted, seized)
            .Completed.Calls(Hub.ShowAlphaText, Line(3));

        var spirit = FirstAid();
        yard.Area("oil drum, done with", 765, 640, 140, 195).Says("Pell_L3_Drum");
        var drum = ZoomShot(2, yard.Area("oil drum", 765, 640, 140, 195), Level03Paintings.OilDrum);
        var fill = Sequence(3, drum, inOrder: true);
        var thin = drum.Part(Level03Paintings.OilDrumThin).Hidden();
        fill.Drop(Spirit, SKRectI.Create(330, 140, 600, 600)).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(1.2f, clip => clip.Appear(thin)).Shows(thin)
            .Started.Calls(Hub.AddCustomStringToSaveData, "ChemicalBottleInventory");
        var draw = fill.Drop(Syringe, SKRectI.Create(330, 140, 600, 600)).SaysFirst(Line(5)).Sounds(HouseSounds.WaterDrop).Hides(drum, dry).ThenCloses();
        draw.Started.Calls(script.FillSyringe);
        draw.Completed.Calls(Hub.ShowAlphaText, "Pell_L3_Filled");

        TapDecoration(yard.Part(Level03Paintings.Gull).Says(Line(9)), ShakeEffect.Shakeposition, QuaySounds.Gull);
        TapDecoration(yard.Part(Level03Paintings.Biscuit).Says("Pell_L3_Biscuit"), ShakeEffect.ShakeScale, DogSounds.Whine);
        yard.Area("car", 0, 720, 460, 330).Says("Pell_L3_Car");
        yard.Area("van", 1450, 390, 470, 440).Says(Line(10));
        Dust(yard, 1080, 40, 460, 200);
    }

    private ZoomShot FirstAid()
    {
        var cupboard = ZoomShot(0, yard.Area("first-aid cupboard", 924, 324, 122, 150), Level03Paintings.FirstAid);
        var open = Sequence(0, cupboard);
        var syringe = cupboard.Collectable(Syringe, Level03Paintings.FirstAidSyringe, uses: 2).Hidden();
        var spirit = cupboard.Collectable(Spirit, Level03Paintings.FirstAidSpirit).Hidden();
        var door = cupboard.Part(Level03Paintings.FirstAidDoor);
        open.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Show(syringe.Holder.Object).Show(spirit.Holder.Object).Vanish(door))
            .Hides(door).Shows(syringe, spirit);
        return cupboard;
    }

    private void SearchBag()
    {
        var panel = InnerPanel(0, OldBag, Level03Paintings.Velvet);
        var open = Sequence(1, panel);
        insideOfBag = panel.Part(Level03Paintings.BagPanelOpen).Hidden();
        var shut = panel.Part(Level03Paintings.BagPanelShut);
        open.Click(shut).Sounds(HouseSounds.LockOpens).Plays(0.6f, clip => clip.Vanish(shut).Appear(insideOfBag)).Hides(shut).Shows(insideOfBag)
            .Completed.Calls(Hub.ShowAlphaText, Line(55));
        var search = Search(2, "Hidden1", insideOfBag, Level03Paintings.InTheBag);
        EightThings(search, Level03Paintings.BagThings, Level03Paintings.BagIcons, ",1");
        search.Completed.Calls(script.HiddenObjectsCollectedBG1).Calls(Hub.ShowAlphaText, Line(8));
        script.HiddenManager1 = search.Manager;
    }
}
