using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level15;

// The deck: everything is wrapped in wool, and a rescue rocket lies behind two locks.
public sealed partial class Level15Scene
{
    /// <summary>Two who aren't there. When somebody looks at them, they are even less so.</summary>
    private Animator seals = null!;

    private void DeckBar()
    {
        Item(Leaf, DeckThings.Leaf);
        Item(Suit, DivingThings.Suit);
        Item(Helmet, DivingThings.Helmet.Seen(-24, 8));
        Item(AirBottles, DivingThings.Air);
        Item(Boots, DivingThings.Boots.Seen(-28, 16));
    }

    private void Deck()
    {
        SeaAndShip();
        deck.Way("into the dry", library, 96, 334, 214, 450);
        deck.Area(DeckRoom.CratePlace).Says(Line(50));
        deck.Area(DeckRoom.LifeboatPlace).Says(Line(51), "Pell_L15_PerhapsTwoCaps").Clicked.Calls(seals.Play, "duck");
        deck.Area(DeckRoom.SoupPlace).Says(Line(52));
        deck.Area("capstan", 1730, 620, 125, 160).Says("Pell_L15_Capstan");
        deck.Area("lifebelt", 1226, 862, 126, 50).Says("Pell_L15_Lifebelt");
        AtFlags();
        AtBrassCaptain();
        AtBell();
        AtBinoculars();
        AtCompassBox();
        AtSafetyBox();
        AtLauncher();
        AtRail();
        Steam(deck, 764, 772, 50, 60);
        Rain(deck);
        Air(deck, ShipSounds.Storm);
    }

    /// <summary>Rows of waves rise and fall against each other, and the ship stands before them.</summary>
    private void SeaAndShip()
    {
        var flash = deck.Part(StormSea.Lightning).Hidden();
        foreach (var (i, row) in StormSea.Rows.Index())
            Heaves(deck.Part(row, -120, 392 + i * 30), right: 46 + i * 14, up: 14 + i * 5, seconds: 5.4f + i * 0.9f);
        var heads = deck.Part(DeckRoom.SealsFar);
        seals = heads.Object.Add<Animator>();
        seals.Entry = "look";
        seals.Clip("look", 0.1f);
        seals.Clip("duck", 5).Shift(heads, 0, -80, 0, 0.25f, Ease.InQuad).Shift(heads, 0, -52, 2.6f, 3.2f).Shift(heads, 0, 0, 4, 4.8f);
        deck.Part(DeckRoom.Ship);
        deck.Part(DeckRoom.Captain);
        var storm = deck.Group("far lightning").Object.Add<Animator>();
        storm.Entry = "strikes";
        storm.Clip("strikes", 11).Looping().Show(flash, 6).Hide(flash, 6.1f).At(6.8f, Sound(ShipSounds.FarThunder).Play).Show(flash, 6.25f).Fade(flash, 1, 6.25f, 6.25f).Fade(flash, 0, 6.3f, 6.9f).Hide(flash, 7).Fade(flash, 1, 7, 7);
    }

    /// <summary>Goes to and fro without end, as everything does at sea. It may be as wide as the screen, so it moves by whole pixels.</summary>
    private static void Heaves(Thing thing, float right, float up, float seconds)
    {
        foreach (var image in thing.Object.AllBelow<Image>())
            image.MovesInWholePixels = true;
        var heave = thing.Object.Add<Animator>();
        heave.Entry = "heaves";
        heave.Clip("heaves", seconds).Looping()
            .Shift(thing, -right, -up, 0, 0).Shift(thing, right, up, 0, seconds / 2, Ease.InOutSine).Shift(thing, -right, -up, seconds / 2, seconds, Ease.InOutSine);
    }
}
