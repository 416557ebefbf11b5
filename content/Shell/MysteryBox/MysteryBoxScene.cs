/*
 * Builds the page with three large presents and a row of small parcels, and hands them to
 * MysterBoxManager in its Boxes and Parcels lists. Both kinds come from Box, which makes a
 * pressable cell, puts a present in it and adds figures for coins and keys; they differ in scale
 * and look. The states run through the page in its order: parcels are opened first, then a box.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.DailyGift;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Three presents on a dark stage, and small ones before them.</summary>
public sealed class MysteryBoxScene : PageScene<MysterBoxManager>
{
    private const float Width = 1300, Height = 880, SmallScale = 0.43f;

    private static readonly PresentPaintings[] looks = [PresentPaintings.Claret, PresentPaintings.Green, PresentPaintings.Blue];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["parcels"] = When(page => OpenParcels(page, 1)),
        ["boxes"] = When(page => OpenParcels(page, DataManager.ParcelsOfBox)),
        ["opened"] = When(page =>
        {
            OpenParcels(page, DataManager.ParcelsOfBox);
            // Index 1 is the middle one of the three, in the order of looks.
            page.Open(page.Boxes[1]);
        }),
    };

    protected override void Build(SceneObject page, MysterBoxManager boxes)
    {
        var rows = Window(page, Width, Height, "MysteryBox").Field!.Column(20, new(48, 72, 48, 40));
        var row = rows.Row(36, align: Align.Center).Sized(600, 420);
        foreach (var look in looks)
            boxes.Boxes.Add(Box(row, look));
        var parcels = rows.Row(10, align: Align.Center).Sized(600, PresentParts.Height * SmallScale + 16);
        // Parcel i stands for entry i of MysterBoxManager.Small. The looks repeat after three, so
        // the fourth parcel is Claret again.
        for (var i = 0; i < MysterBoxManager.Small.Count; i++)
            boxes.Parcels.Add(Box(parcels, looks[i % looks.Length], SmallScale));
        var foot = rows.AddChild("foot").Sized(600, 96);
        boxes.Prompt = foot.Write("MysteryBox_Text", TextStyles.Heading.Centred().Shrinking(0.6f));
        boxes.CloseButton = foot.Button("Speech_Close", plate: Plate.Main, size: 34).At(Side.Middle, 0, 0, 420, 96);
        page.Wallet();
    }

    private static void OpenParcels(MysterBoxManager page, int count)
    {
        // The flag is set before the first parcel opens. Take stops at the end of the list, so a
        // count beyond it just opens them all.
        DataManager.Instance.gameData.dailyGift.HasMysteryBox = true;
        foreach (var parcel in page.Parcels.Take(count))
            page.OpenParcel(parcel);
    }

    private MysteryBox Box(SceneObject row, PresentPaintings look, float scale = 1)
    {
        var (button, place) = Pressable(row, scale);
        var box = button.Object.Add<MysteryBox>();
        (box.Button, box.Present) = (button, place.Present(Use(look.Box), Use(look.Lid)).At(Side.Middle, 0, 0, PresentParts.Width, PresentParts.Height));
        var content = box.Present.Content!.Object.Row(18, align: Align.Center);
        // The present is laid out at full size and then shrunk together with its figures; the cell
        // around it was given the shrunk size by Pressable, so the two have to use the same scale.
        box.Present.Object.LocalScale = new(scale);
        (box.CoinText, box.KeyText) = (Figure(content, StorePageID.Coin), Figure(content, StorePageID.Key));
        return box;
    }

    /// <summary>The whole place answers.</summary>
    private static (PushButton, SceneObject) Pressable(SceneObject row, float scale)
    {
        // A small cell is as high as the row of parcels, PresentParts.Height * scale + 16, and a
        // large one as its row of 420. Change them together with the rows in Build.
        var button = row.Cell("").Sized((PresentParts.Width + 20) * scale, scale < 1 ? PresentParts.Height * scale + 16 : 420);
        return (button, button.Object.Require<Feel>().Face!);
    }

    private static Label Figure(SceneObject content, StorePageID kind)
    {
        var part = content.Row(6, align: Align.Center).Sized(150, 100);
        // The text starts empty and fits what is written later, so the row has to fit its length
        // too.
        part.Require<Stack>().FitsLength = true;
        part.Icon(kind).Sized(70, 70);
        return part.Write("", TextStyles.PageTitle.At(54)).Sized(60, 90).Fitting();
    }
}
