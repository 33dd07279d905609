using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets one camera see as much as another.</summary>
public class CameraOrthographicSizeCopyUpdate : Component
{
    protected Camera? m_SetCamera;
    protected Camera? m_SrcCamera;

    protected override void OnFrame()
    {
        if (m_SrcCamera != null)
            m_SetCamera?.Size = m_SrcCamera.Size;
    }
}
