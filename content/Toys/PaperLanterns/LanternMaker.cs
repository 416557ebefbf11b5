/*
 * Makes the puzzle levels by chance and by trial. For each row of the table, Make has Colour fill
 * the outline, Balls deal the sequence and a LanternPlayer try it, and then Solve looks for a
 * short solution. Of the dealings that pass, the one whose solution is nearest to the wanted
 * length becomes the level. All chance comes from one generator, so the order of calls shapes the
 * result.
 */
using System.Globalization;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys;
using Pell_Common.Pell_Extra_4;

namespace BrindleCove.Content.Toys.PaperLanterns;

/// <summary>
/// Colours the outlines that were drawn by hand, until a player wins most of his tries, one less at each level, and the fewest shots are
/// as many as the level should need.
/// </summary>
internal sealed class LanternMaker : ILevelMaker
{
    /// <summary>
    /// The angles run from -58 to 58. Ways takes WidestAngle + 1 steps, which spans that range just
    /// because the step is 2.
    /// </summary>
    private const int Dealings = 14, Tries = 20, KeptPositions = 40, BallRounds = 4, WidestAngle = 58, AngleStep = 2;

    /// <summary>Outline, colours, the fewest shots, the balls that the player gets, and the smallest patch of a colour.</summary>
    private static readonly (string Outline, int Colours, int Shots, int Balls, int Patch)[] wanted =
    [
        (".####...####/.###....###../..##.....##..", 2, 3, 8, 3),
        (".###.###.###./###.####.###./.###.###.###./.##..##..##../..#...#...#..", 3, 4, 10, 3),
        ("#############/############./##.###.###.##/.#..##..#..#./....#........", 3, 5, 12, 3),
        ("#############/############./####.....####/##........##./##.........##/#..........#./#...........#", 4, 4, 12, 3),
        ("..#########../..########.../...#######.../..########.../..#########../.##########../.###########./......#......", 4, 6, 14, 3),
        ("..#########../.##########../#############/############./#..#..#..#..#/......#....../......#....../......#....../....###......", 4, 7, 16, 2),
        ("#############/#....##....#./#...####...##/##.######.##./#############/.##########../..#########..", 5, 9, 20, 3),
        ("#############/##..####..##./#..######..##/....####...../....#####..../...######..../...#######.../..########...", 5, 9, 26, 2),
        ("####.....####/####....####./.####...####./.####..####../..#########../...######..../....#####..../...##..##..../..##.....##..", 6, 10, 32, 2),
        ("#############/############./#############/############./###..###..###/##...###..##./#.....#.....#", 6, 11, 34, 2),
    ];

    /// <summary>
    /// The seed is fixed, so a new maker repeats its levels on the same runtime. A changed row or
    /// an extra draw alters the levels after it too, and a second run of Make on the same maker
    /// goes on from where the dice stand.
    /// </summary>
    private readonly Random dice = new(4);

    private sealed record Position(HexBallCore Lanterns, string Shots, LanternBalls Balls);

    public IEnumerable<ToyLevel> Make()
    {
        var player = new LanternPlayer(dice);
        for (var level = 0; level < wanted.Length; level++)
        {
            var (outline, colours, wantedShots, balls, patch) = wanted[level];
            // This empty level is what comes out if no dealing can be solved.
            var (best, off) = (new ToyLevel("", ""), int.MaxValue);
            for (var dealing = 0; dealing < Dealings && off > 0;)
            {
                var lanterns = Colour(outline, colours, patch);
                var sequence = Balls(lanterns, colours);
                // A lost dealing isn't counted, and nothing else limits the loop, so a row of the
                // table must be one that the player can win.
                if (!player.Wins(lanterns, sequence, balls, Tries, losses: level))
                    continue;
                dealing++;
                // An x sticks to its angle, so the parts between spaces are the shots: "x-12 4 30"
                // is 3, and with 4 wanted it is 1 away. Of equals the first stays, and 0 ends the
                // search.
                if (Solve(lanterns, sequence, balls) is { } shots && Math.Abs(shots.Split(' ').Length - wantedShots) is var away && away < off)
                    (best, off) = (new($"{lanterns};{sequence};{balls}", shots), away);
            }
            yield return best;
        }
    }

    /// <summary>Patch by patch, until each colour has a good share.</summary>
    private HexBallCore Colour(string outline, int colours, int smallest)
    {
        var lanterns = new HexBallCore(PaperLanternsScene.BetweenPosts, LevelManager.Rows);
        // A second board, hung in one colour, only serves to list the cells to fill.
        var open = new HexBallCore(PaperLanternsScene.BetweenPosts, LevelManager.Rows).Hang(outline.Replace('#', 'a')).Balls.ToList();
        while (open.Count > 0)
        {
            var (patch, colour) = (new List<int> { open[0] }, dice.Next(colours));
            for (var size = smallest + dice.Next(2); patch.Count < size;)
            {
                // A free cell that touches two of the patch is listed twice and is drawn more
                // often, which keeps patches compact.
                var around = patch.SelectMany(lanterns.Neighbours).Where(cell => open.Contains(cell) && !patch.Contains(cell)).ToArray();
                // A patch that is hemmed in stays smaller than asked.
                if (around.Length == 0)
                    break;
                patch.Add(around[dice.Next(around.Length)]);
            }
            patch.ForEach(cell => lanterns.Hang(cell, colour));
            open.RemoveAll(patch.Contains);
        }
        var fair = lanterns.Balls.Count() / colours;
        // With 18 lanterns in 2 colours a fair share is 9, so each colour needs more than 4.
        // Otherwise all is coloured anew with fresh draws.
        var isFair = Enumerable.Range(0, colours).All(colour => lanterns.Balls.Count(cell => lanterns.ColourOf(cell) == colour) > fair / 2);
        return isFair ? lanterns : Colour(outline, colours, smallest);
    }

    /// <summary>Some rounds of all colours. The first ball belongs to the largest group.</summary>
    private string Balls(HexBallCore lanterns, int colours)
    {
        var first = (char)('a' + lanterns.ColourOf(lanterns.Balls.MaxBy(cell => lanterns.Group(cell).Count)));
        // The list is made at once, so each round is shuffled only once.
        var rounds = Enumerable.Range(0, BallRounds).SelectMany(_ =>
        {
            var round = Enumerable.Range(0, colours).Select(colour => (char)('a' + colour)).ToArray();
            dice.Shuffle(round);
            return round;
        }).ToList();
        // The first ball is moved to the front, not added: each colour still comes 4 times.
        rounds.Remove(first);
        return string.Concat(rounds.Prepend(first));
    }

    /// <summary>The fewest shots that were found: angles, with an x before those that exchange the balls first.</summary>
    private static string? Solve(HexBallCore start, string balls, int most)
    {
        // Searches in breadth, one shot per round, from a limited number of positions. The first
        // empty board therefore has the fewest shots among those kept, but a shorter way may have
        // been dropped.
        List<Position> kept = [new(start, "", new(balls))];
        for (var shot = 0; shot < most && kept.Count > 0; shot++)
        {
            var next = new Dictionary<string, Position>();
            foreach (var from in kept)
                foreach (var (angle, cell) in Ways(from.Lanterns))
                    foreach (var isExchanged in new[] { false, true })
                    {
                        // The position is used again for other shots, so each plays on its own
                        // copy.
                        var lanterns = from.Lanterns.Copy();
                        var left = from.Balls;
                        if (isExchanged)
                            left.Swap();
                        // The exchange has to come before this, and the ball is read before Shoot.
                        // Shoot sees the board before the ball lands, Renew the board after it.
                        var ball = left.Loaded;
                        left.Shoot(lanterns);
                        lanterns.Play(cell, ball);
                        var shots = $"{from.Shots} {(isExchanged ? "x" : "")}{angle.ToString(CultureInfo.InvariantCulture)}";
                        if (lanterns.IsEmpty)
                            return shots.Trim();
                        left.Renew(lanterns);
                        // A board that reaches the limit row is given up. Boards alike in lanterns
                        // and both balls count as one, and the first way there stays.
                        if (!lanterns.InRow(LevelManager.LimitRow).Any(lanterns.IsTaken))
                            next.TryAdd($"{lanterns}{left.Loaded}{left.Spare}", new(lanterns, shots, left));
                    }
            // The emptiest boards go on. If none is left, the search ends with null.
            kept = [.. next.Values.OrderBy(position => position.Lanterns.Balls.Count()).Take(KeptPositions)];
        }
        return null;
    }

    /// <summary>Each cell that can be reached, by the middle of the angles that lead there: so a hair's breadth spoils nothing.</summary>
    private static IEnumerable<(int Angle, int Cell)> Ways(HexBallCore lanterns)
    {
        var goals = Enumerable.Range(0, WidestAngle + 1).Select(i => (Angle: AngleStep * i - WidestAngle, Cell: lanterns.GoalOf(LanternPlayer.Muzzle, AngleStep * i - WidestAngle)));
        // The angles stay in rising order within a group, so -10, -8 and -6 give -8; of four, the
        // third is taken.
        return goals.GroupBy(goal => goal.Cell).Select(ways => ways.ElementAt(ways.Count() / 2));
    }
}
