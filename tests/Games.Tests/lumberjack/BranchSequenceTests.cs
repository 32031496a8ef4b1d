/*
 * Creates branch sequences from 50 seeds and checks their length, their gaps and how the sides
 * alternate.
 */
using Corvane.Lumira.LumberjackChop;

public class BranchSequenceTests
{
    [Fact]
    public void BranchesLeaveRoomBetweenThemAndKeepBothSidesBusy()
    {
        for (var seed = 0; seed < 50; seed++)
        {
            Randomness.Seed(seed);
            var branches = BranchSequence.Create(180);
            Assert.Equal(180, branches.Count);
            // Pieces 0 to 2 and all even ones are bare, so the first branch sits on piece 3.
            Assert.All(branches.Where((_, piece) => piece % 2 == 0 || piece < 3), branch => Assert.Equal(BranchSequence.None, branch));
            Assert.NotEqual(BranchSequence.None, branches[3]);

            // Nobody can stay on one side for long.
            var odd = branches.Where((_, piece) => piece % 2 == 1).ToList();
            // Any four odd pieces in a row must sum to within 3 of zero, which four equal branches
            // of 1 or -1 would not.
            for (var i = 4; i <= odd.Count; i++) Assert.InRange(odd[(i - 4)..i].Sum(), -3, 3);
        }
    }
}
