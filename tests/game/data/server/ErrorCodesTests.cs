/*
 * Checks that a known error code gives its name and others give the text passed as the second
 * argument.
 */
namespace Orvanta.Game.Tests.Data.Server;

public class ErrorCodesTests
{
    [Theory]
    [InlineData(101, "ResultSessionAnotherDevice")]
    [InlineData(99, "None")]
    [InlineData(7, "Unknown")]
    [InlineData(-1, "Unknown")]
    [InlineData(8, "Unknown")]
    public void Codes_have_names(int code, string name) => Assert.Equal(name, ErrorCodesInverse.GetStringFromCode(code, "Unknown"));
}
