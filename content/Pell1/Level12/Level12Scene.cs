/*
 * Sets up the level in one pass of Build: the script is tied to the hub, the bar is filled, the
 * four backgrounds are made and the help pages are handed over. Only then does one method for each
 * room run, followed by Story and AllHints, so those two start with the script, the bar and the
 * rooms already in place. The numbers, the script, the backgrounds and the passages are shared by
 * the whole partial class.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Orvel_Kestrin;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>
/// A library on a rainy morning. Velmira opens all of it by herself, lock by lock, and never asks: a reading room, a gorge of
/// books, a
/// treasury and a darkroom. A file for each.
/// </summary>
public sealed partial class Level12Scene : LevelScene
{
    /// <summary>
    /// Each number ties a bar item to its painting in FillBar and is the name the rest of the class
    /// uses for it. They are not a gapless run: 36, 38 and 39 are left out, so don't loop from 0 to
    /// 41 or count on the position in this list.
    /// </summary>
    private const int
        Umbrella = 0, WarmCard = 1, Coin = 2, Envelope = 3, DrawerKey = 4, Cocoa = 5, Corkscrew = 6, ReadersCard = 7, Pole = 8,
        DateStamp = 9, CupboardKey = 10, Hook = 11, Cloth = 12, GlassKey = 13, Mirror = 14, LampOil = 15, Screwdriver = 16,
        RoundLamp = 17, LongLamp = 18, BrassWheel = 19, Crank = 20, Tube = 21, SteelBar = 22, BrassPlate = 23, DustyMirror = 24,
        ColdLamp = 25, Picture = 26, DarkroomKey = 27, Lens = 28, FlatKey = 29, Wire = 30, WoollenHat = 31, FeltKey = 32,
        Spring = 33, Clapper = 34, Dome = 35, Bell = 37, Book = 40, Photo = 41;

    private LevelManager_12 script = null!;
    /// <summary>
    /// Null until Build has made them, which it does before the first room method runs; nothing may
    /// touch them earlier, a field initializer included.
    /// </summary>
    private Background readingRoom = null!, stacks = null!, treasury = null!, darkroom = null!;
    private Thing toStacks = null!, toTreasury = null!, backToStacks = null!, toDarkroom = null!;

    public override string Name => "Pell1/Level12";
    protected override string SaveName => "Level 12";
    protected override int Number => 12;
    protected override string TextPrefix => "Pell_L12";

    protected override void Build()
    {
        script = Script<LevelManager_12>();
        script.baseLevelManager = Hub;
        FillBar();
        (readingRoom, stacks) = (Background(ReadingRoom.Ground), Background(StacksRoom.Ground));
        (treasury, darkroom) = (Background(TreasuryRoom.Ground), Background(DarkroomRoom.Ground));
        // Eight pages by position: the first two share one painting and the sixth is null, so an
        // entry taken out would move those behind it.
        AllHelpPages(
            EnvelopePanel.CardWarm, EnvelopePanel.CardWarm, PressView.PlateFromTheBook, ThreeFriends.WhoWearsWhat,
            ProjectorView.PhotoInSmall, null, BookPanel.PageOfTheRecipe, BookPanel.PageOfTheMap);
        InReadingRoom();
        Stacks();
        Treasury();
        Darkroom();
        Story();
        AllHints();
    }

    private void FillBar()
    {
        Item(Umbrella, LibraryThings.Umbrella);
        Item(WarmCard, LibraryThings.WarmCard, turn: -8);
        Item(Coin, LibraryThings.Coin);
        Item(Envelope, LibraryThings.Envelope, turn: -8);
        Item(DrawerKey, LibraryThings.DrawerKey, turn: -40);
        Item(Cocoa, LibraryThings.Cocoa);
        Item(Corkscrew, LibraryThings.Corkscrew, turn: 28);
        Item(ReadersCard, LibraryThings.ReadersCard, turn: -10);
        Item(Pole, LibraryThings.Pole, turn: 42);
        Item(DateStamp, LibraryThings.DateStamp);
        Item(CupboardKey, LibraryThings.CupboardKey, turn: -40);
        Item(Hook, LibraryThings.Hook);
        Item(Cloth, LibraryThings.Cloth);
        Item(GlassKey, LibraryThings.GlassKey, turn: -40);
        Item(Mirror, LibraryThings.Mirror);
        Item(LampOil, LibraryThings.LampOil);
        Item(Screwdriver, LibraryThings.Screwdriver, turn: 40);
        Item(RoundLamp, LibraryThings.RoundLamp);
        Item(LongLamp, LibraryThings.LongLamp, turn: 32);
        Item(BrassWheel, LibraryThings.BrassWheel);
        Item(Crank, LibraryThings.Crank);
        Item(Tube, LibraryThings.Tube, turn: 34);
        Item(SteelBar, LibraryThings.SteelBar, turn: 42);
        Item(BrassPlate, LibraryThings.BrassPlate, turn: -24);
        Item(DustyMirror, LibraryThings.DustyMirror);
        Item(ColdLamp, LibraryThings.ColdLamp);
        Item(Picture, LibraryThings.Picture);
        Item(DarkroomKey, LibraryThings.DarkroomKey);
        Item(Lens, LibraryThings.Lens);
        Item(FlatKey, LibraryThings.FlatKey, turn: -40);
        Item(Wire, LibraryThings.Wire);
        Item(WoollenHat, LibraryThings.WoollenHat);
        Item(FeltKey, LibraryThings.FeltKey, turn: -34);
        Item(Spring, LibraryThings.Spring);
        Item(Clapper, LibraryThings.Clapper);
        Item(Dome, LibraryThings.Dome);
        Item(Bell, LibraryThings.BellFoot);
        Item(Book, LibraryThings.Book);
        Item(Photo, LibraryThings.Photo);
        Gift(Coin);
        Gift(BrassWheel);
    }

    /// <summary>Writes into a place of the view, on a sheet that fills some of it.</summary>
    private static void Words(Thing sheet, Painting picture, string text, SKRectI place, bool isHand = false)
    {
        // The text is placed from the middle of the picture: a place with its middle at x 700 in a
        // picture with its middle at 500 gives 200.
        Letter(sheet, text, isHand, x: place.MidX - picture.Area.MidX, width: place.Width);
        // Offset grows upwards while painting coordinates grow downwards, hence the swapped
        // subtraction: middles of 500 and 300 give +200, which is up. It is added to what Letter
        // has set, so Letter must come first, and the search includes hidden objects because a
        // sheet may be closed.
        sheet.Object.GetBelow<LocalizeText>(includeHidden: true)!.Object.Box!.Offset +=
            new Vector2(0, picture.Area.MidY - place.MidY);
    }
}
