/*
 * Lays out the piggy bank: the pig and its count of stars on one side, the steps of rewards and
 * the purse on the other. Build makes the parts and hands them to PiggyBank, so texts start empty
 * and the window of stars has no height yet. Pig stacks the layers of PigPaintings and tabulates
 * the width of the glass, Step makes one row for each PiggyReward, and Purse makes the view for
 * later rounds. Most states set the star count and then call UpdateUI.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The pig, and beside it what it gives for how many stars.</summary>
public sealed class PiggyBankScene : PageScene<PiggyBank>
{
    private const float StepHeight = 90;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["half full"] = Filled(48),
        ["full"] = Filled(140),
        ["taken"] = When(pig =>
        {
            Fill(pig, 31);
            pig.CollectFreeReward(PiggyReward.All[0]);
        }),
        ["silver explained"] = When(pig =>
        {
            // In countersMet the bit of Coin alone is set, so silver is still to be met. The ten
            // steps of 0.1 then let one second pass on the host.
            var player = DataManager.Instance.gameData;
            (player.GoldCoinCount, player.SilverCoinCount, player.countersMet) = (253, 40, 1 << (int)StorePageID.Coin);
            DataManager.Instance.InvokeUIUpdate();
            for (var i = 0; i < 10; i++)
                pig.Host.Step(0.1);
        }),
        ["all taken"] = Again(12),
        ["full again"] = Again(30),
        ["purse taken"] = Again(48, then: pig => pig.CollectPurse()),
    };

    protected override void Build(SceneObject page, PiggyBank bank)
    {
        var sides = Window(page, 1500, 800, "PiggyBank").Field!.Row(36, new(40, 64, 48, 36), across: Align.Fill);
        var left = sides.Column(14, align: Align.Center).Sized(PigPaintings.Width, 600);
        Pig(left.AddChild("place").Sized(PigPaintings.Width, PigPaintings.Height - 64), bank);
        var sum = left.Row(16, align: Align.Center).Sized(PigPaintings.Width, 72);
        sum.Icon(StorePageID.EarnedCoins).Sized(68, 68);
        var stars = sum.Write("", TextStyles.PageTitle.At(60)).Sized(60, 72).Fitting();
        bank.Stars = stars.Object.Add<Counter>();
        bank.Stars.Text = stars;
        bank.Words = left.Write("", TextStyles.Body.Centred().Shrinking(0.75f) with { WrapsFirst = true }, Palette.Paper300).Sized(PigPaintings.Width, 64);

        // Once and Again stand in the same row. With the pig they ask for 620 + 600 + 600 = 1820,
        // more than the window's 1500, so there is room for one of them at a time.
        var steps = bank.Once = sides.Column(12).Sized(600, 600).Sharing();
        for (var i = 0; i < PiggyReward.All.Count; i++)
            bank.Steps.Add(Step(steps, i));
        Purse(bank.Again = sides.Surface(Skins.Cell).Sized(600, 600).Sharing().Object, bank);
        page.Wallet();
    }

    private static Action<Scene> Filled(int stars) => When(pig => Fill(pig, stars));

    private static void Fill(PiggyBank pig, int stars)
    {
        DataManager.Instance.gameData.TotalStarCount = stars;
        pig.UpdateUI();
    }

    /// <param name="stars">Beyond those for which the pig has given everything.</param>
    private static Action<Scene> Again(int stars, Action<PiggyBank>? then = null) => When(pig =>
    {
        // The rewards are taken through DataManager and not through the page, so the page is
        // brought up to date by the second Fill. Again(12) ends with PiggyReward.Most + 12 stars.
        // What is passed as then runs after that.
        Fill(pig, PiggyReward.Most);
        foreach (var reward in PiggyReward.All)
            DataManager.Instance.PiggyBankFreeRewardCollect(reward.Id);
        Fill(pig, PiggyReward.Most + stars);
        then?.Invoke(pig);
    });

    private void Pig(SceneObject place, PiggyBank bank)
    {
        place.Add<FixedSides>();
        bank.Pig = place.AddChild("pig").At(Side.Bottom, 0, -24, PigPaintings.Width, PigPaintings.Height);
        Layer(bank.Pig, PigPaintings.Behind);
        // Starts without height and stands on its lower edge, so a growing height uncovers the
        // stars from below. The picture in it is held by the same edge and stays in line with the
        // pig.
        var window = bank.Pig.AddChild("window").At(Side.Bottom, 0, 0, PigPaintings.Width, 0);
        window.Box!.Pivot = new(0.5f, 0);
        window.Add<ClipArea>();
        Layer(window, PigPaintings.Stars);
        (bank.Window, bank.Empty, bank.Full) = (window, PigPaintings.Belly, PigPaintings.Back);
        bank.Crest = bank.Pig.AddChild("crest").At(Side.BottomStart, 0, 0, 0, PigPaintings.CrestHeight);
        bank.Crest.Add<ClipArea>();
        Layer(bank.Crest, PigPaintings.Crest);
        // Entry i belongs to the height i * SideStep, so whoever reads Sides has to count with the
        // same step.
        for (var height = 0; height <= PigPaintings.Height; height += PiggyBank.SideStep)
        {
            // Where the stars begin, and at their tips: below the snout the glass slants inwards.
            var (foot, tips) = (PigPaintings.Inside(height - 16), PigPaintings.Inside(height + 12));
            // Keeps the narrower of the two. For height 110, Inside gives 276 to 276 at 94 and
            // about 174 to 378 at 122, so 276 to 276 remains. Both ranges hold the trunk's middle,
            // so the left end never passes the right.
            bank.Sides.Add(new(Math.Max(foot.Left, tips.Left), Math.Min(foot.Right, tips.Right)));
        }
        // Has to come last, so that the glass lies over stars and crest.
        Layer(bank.Pig, PigPaintings.Front);
        bank.Confetti = place.Put<Particles>("confetti").At(Side.Middle, 0, 80, 10, 10);
        (bank.Confetti.Preset, bank.Confetti.PlaysWhenShown, bank.Confetti.Amount) = (ParticlePreset.Confetti, false, 0.6f);
    }

    private void Layer(SceneObject parent, Painting painting)
    {
        var image = parent.Put<Image>(painting.Name).At(Side.Bottom, 0, 0, painting.Width, painting.Height);
        (image.Picture, image.TakesHits) = (Use(painting), false);
    }

    private static void Purse(SceneObject place, PiggyBank bank)
    {
        var rows = place.Column(26, new(64, 48, 64, 48), Align.Center);
        var coins = rows.AddChild("coins").Sized(340, 190);
        // The largest coin comes last and overlaps the two beside it.
        foreach (var (x, y, size) in new[] { (-92f, -24f, 130f), (96, -30, 118), (0, 10, 170) })
            coins.Icon(StorePageID.SilverCoin).At(Side.Middle, x, y, size, size);
        rows.Write("PiggyBank_Purse", TextStyles.Heading.At(34).Centred().Shrinking(0.6f)).Sized(560, 96);
        var progress = rows.Row(22).Sized(560, 44);
        progress.Icon(StorePageID.EarnedCoins).Sized(44, 44);
        bank.PurseBar = progress.ProgressBar().Sharing();
        bank.PurseText = progress.Write("", TextStyles.Figure.AtEnd()).Sized(120, 44);
        bank.PurseButton = rows.Button("Mini_Collect", plate: Plate.Main, size: 32).Sized(380, 88);
    }

    private static PiggyStep Step(SceneObject steps, int index)
    {
        var row = steps.Surface(Skins.Cell).Sized(600, StepHeight).Sharing().Object.Row(20, new(22, 0, 18, 0));
        var step = row.Add<PiggyStep>();
        // Index is the place in PiggyReward.All. The amounts of the gifts are written once, below,
        // so the order of the rewards must not change afterwards.
        step.Index = index;
        step.Star = row.Surface(Skins.Star).Sized(58, 58);
        var progress = row.AddChild("progress").Sized(200, 64).Sharing();
        step.StarText = progress.Write("", TextStyles.SmallFigure.Shrinking(0.7f), Palette.Moon).At(Side.TopStart, 4, 0, 196, 64);
        step.Bar = progress.ProgressBar();
        // Spans the width of its parent along the lower edge, 18 high and raised by 14, under the
        // text.
        var bar = step.Bar.Object.AddBox();
        (bar.AnchorMin, bar.AnchorMax, bar.SizeDelta, bar.Offset) = (new(0, 0), new(1, 0), new(0, 18), new(0, 14));

        var gifts = row.Row(8, align: Align.Center).Sized(188, 64);
        step.Gifts = gifts.Add<Group>();
        foreach (var (kind, amount) in PiggyReward.All[index].Gifts)
        {
            gifts.Write($"{amount}", TextStyles.Figure.At(32)).Sized(22, 50);
            gifts.ToldIcon(kind).Sized(50, 50);
        }
        var foot = row.AddChild("foot").Sized(170, 72);
        // Button and tick lie on the same spot, so PiggyStep has to choose which of them shows.
        step.CollectButton = foot.Button("Mini_Collect", size: 25).Filling();
        step.Taken = foot.Symbol(Signs.Tick, Palette.Sage.Lit(0.3f)).At(Side.Middle, 0, 0, 48, 48).Object;
        return step;
    }
}
