/*
 * Lays out two pieces of the earned-coins page and leaves their live parts in the fields of
 * EarnedCoinsMainMenu. Shelf builds the heading row, a table of places made one by one by Place,
 * and a medal whose bird calls the menu's PickToy. Banner builds the large view of a single toy,
 * with its texts and progress left blank for later filling. The menu is the state both share, so
 * both must have run before it uses the fields they set.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>The cupboard of toys on the page of the chapters.</summary>
internal static class ToyCupboard
{
    /// <summary>
    /// NameHeight is kept free at the foot of a place. The picture's box and the tag in Place both
    /// step over it, so a change here moves all three together.
    /// </summary>
    private const float PlaceWidth = 182, PlaceHeight = 240, Gap = 8, NameHeight = 54;
    private const int InRow = 6;

    /// <summary>Its toys, side by side in wooden places.</summary>
    /// <param name="use">Takes a painting into the page's bundle.</param>
    /// <param name="chime">The voice of the swallow on its edge.</param>
    public static void Shelf(SceneObject list, EarnedCoinsMainMenu toys, Func<Painting, Picture> use, SoundClip chime)
    {
        var rows = list.Column(10);
        rows.Require<Stack>().FitsLength = true;
        var head = rows.Row(20, new(0, 0, 130, 0)).Sized(600, 60);
        head.Write("Mini_Hub", TextStyles.Heading).Sized(200, 60).Fitting();
        var middle = head.AddChild("middle").Sized(300, 60).Sharing();
        toys.Limits = middle.Limits(tellsRefill: true).At(Side.End, 0, 0, 400, 56);
        // The line of text fills the same box as the limits and is handed to them as the thing
        // they stand in for, so the two share one spot in the heading.
        toys.Limits.InPlaceOf = middle.Write("Mini_Hub_Line", TextStyles.Note.Shrinking(0.8f)).Filling().Object;
        head.Chip(Things.Star, 0).Counting(StorePageID.EarnedCoins);
        // Rounds up for Made toys and one parcel. With 5 made, 11 / 6 gives one board for 6
        // places; with 6 made, 12 / 6 gives two boards for 7.
        var boards = (EarnCoinGame.Made + InRow) / InRow;
        // The table needs a gap less than this after its last board, and a margin of 2 * Gap above
        // and below. Two boards take 2 * 240 + 8 = 488, and with 32 of margin that is the 520
        // reckoned here.
        var shelf = rows.Surface(Skins.Card).Sized(600, boards * (PlaceHeight + Gap) + 3 * Gap).Object;
        var places = shelf.AddChild("places").Filling(2 * Gap).Table(PlaceHeight, InRow, spacing: Gap);
        // Runs up to and including Made, so EarnCoinGame.All must hold an entry at that index too.
        // Buttons are added in the order of their numbers, and the list is not emptied first.
        for (var i = 0; i <= EarnCoinGame.Made; i++)        // and one parcel
            toys.MiniGameButtons.Add(Place(places, i, use));
        var medal = shelf.Put<Image>("swallow").At(Side.TopEnd, 38, -42, 88, 88);
        (medal.Picture, medal.IsRound) = (use(ToyPaintings.Medal), true);
        // The bird fills the medal but takes no hits, which leaves them to the medal beneath it,
        // where the tip and MedalSwallow sit.
        var swallow = medal.Object.Put<Image>("bird").Filling();
        (swallow.Picture, swallow.TakesHits) = (use(ToyPaintings.Swallow), false);
        medal.Object.Tells("Mini_Swallow").Require<Tip>().IsOver = true;     // the toys stay in sight
        var bird = medal.Object.Add<MedalSwallow>();
        (bird.Body, bird.Chime) = (swallow.Object, chime);
        bird.Touched.Calls(toys.PickToy);
    }

    /// <summary>The toy that was chosen, as large as the cover of a chapter.</summary>
    public static SceneObject Banner(SceneObject frame, EarnedCoinsMainMenu toys)
    {
        var rows = frame.Column(14, new(20, 20, 20, 28));
        var window = rows.Surface(Skins.Slot).Sized(440, 244).Object;
        toys.GameBanner = window.Put<Image>("toy").Filling(14);
        (toys.GameBanner.KeepsProportions, toys.GameBanner.TakesHits) = (true, false);
        toys.BoardButton = window.RoundButton(Signs.Cup).At(Side.TopEnd, 12, 12, 64, 64);
        toys.BoardButton.Object.Tells("Board_Toy");
        toys.Download = window.ToyDownload().At(Side.BottomEnd, 12, 12, 64, 64);
        toys.RecordsButton = window.RoundButton(Signs.Watch).At(Side.TopStart, 12, 12, 64, 64);
        toys.RecordsButton.Object.Tells("Mini_Records");
        rows.Write("Mini_Hub", TextStyles.Label, Palette.Moon).Sized(440, 30);
        toys.TitleText = Words(rows, TextStyles.Heading.Shrinking(0.68f) with { LineSpacing = 1.15f }).Sized(440, 66);
        toys.LineText = Words(rows, TextStyles.Body.Shrinking(0.8f) with { WrapsFirst = true }).Sized(440, 92).Sharing();
        toys.RivalText = rows.Write("", TextStyles.Note.Shrinking(0.7f) with { MaxLines = 1 }, Palette.Moon).Sized(440, 32);
        var facts = rows.Row(12).Sized(440, 44);
        toys.Levels = facts.ProgressBar().Sharing();
        toys.LevelsText = facts.Write("", TextStyles.Figure.AtEnd()).Sized(104, 44);
        toys.MiniGameContinueButton = rows.Button("Mini_Play", plate: Plate.Main, size: 34).Sized(440, 92);
        toys.ChapterButton = rows.Button("Chapters_Back", Signs.Book).Sized(440, 72);
        // The button writes its own label, so the text is looked up inside its face, hidden parts
        // included, and given a LocalizeText that the menu can change later. A button without a
        // face or a text would fail here.
        toys.ChapterText = toys.ChapterButton.Object.GetBelow<ButtonFace>(includeHidden: true)!.Text!.Object.Add<LocalizeText>();
        return rows;
    }

    /// <summary>
    /// Starts the text at the top of its box, so a short title or line does not float in the
    /// middle, and returns the localizer instead of the label.
    /// </summary>
    private static LocalizeText Words(SceneObject rows, TextStyle style)
    {
        var label = rows.Write("", style);
        label.Vertical = Align.Start;
        return label.Object.Add<LocalizeText>();
    }

    private static ToyPlace Place(SceneObject row, int number, Func<Painting, Picture> use)
    {
        var game = EarnCoinGame.All[number];
        var button = row.Slot($"toy {game.State}");
        var face = button.Object.Require<Feel>().Face!;
        var place = button.Sized(PlaceWidth, PlaceHeight).Object.Tells("Mini_Parcel").Add<ToyPlace>();
        (place.Number, place.Button, place.Ground) = (number, button, face.Require<Skin>());
        // A state without a painting gives a null picture. The place then has a parcel but no
        // name, by the check further down.
        place.Toy = Picture(CupboardToys.Find(game.State) is { } toy ? use(toy) : null);
        place.Parcel = Picture(use(CupboardParcel.Painting)).Object;
        // Matches the picture's margin of 8 on each side and gives up 54 more in height. Moving it
        // up by half of that, 27, keeps the top edge still and lifts the bottom edge to 62, where
        // the tag also begins.
        var foot = place.Toy.Object.AddBox();
        (foot.SizeDelta, foot.Offset) = (new(-16, -16 - NameHeight), new(0, NameHeight / 2));
        if (place.Toy.Picture is not null)
            place.Name = Name(face, game.Title);
        place.Tag = face.Row(align: Align.End).At(Side.BottomEnd, 8, 8 + NameHeight, 170, 32);
        place.Tag.Tag("", Palette.Walnut500);
        return place;

        Image Picture(Picture? picture)
        {
            var image = face.Put<Image>("thing").Filling(8);
            (image.Picture, image.KeepsProportions, image.TakesHits) = (picture, true, false);
            return image;
        }
    }

    private static SceneObject Name(SceneObject face, string title)
    {
        var style = TextStyles.Label.Centred().Shrinking(0.87f) with { Shadow = 0.6f, LineSpacing = 1.1f };
        return face.Write(title, style).At(Side.Bottom, 0, 8, PlaceWidth - 8, NameHeight).Object;
    }
}
