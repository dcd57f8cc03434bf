namespace Fenggu.Pictures.Tests;

/// <summary>Files in `content/pictures` go by these paths, so they stay as they are.</summary>
public class PicturePathTests
{
    [Fact]
    public void A_paddock_is_read_as_it_was_written()
    {
        var paddock = new PaddockPicture("春", 2);

        Assert.Equal("Texture/Paddock/春_2", paddock.Path);
        Assert.Equal(paddock, PaddockPicture.Read(paddock.Path));
        Assert.Null(PaddockPicture.Read("Texture/Yard/春_2"));
    }
}
