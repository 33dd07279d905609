namespace Orvel.Play.Tests.Gallery;

public class GalleryTests
{
    [Fact]
    public void Pictures() => GalleryScene.Play("pictures.script");
}
